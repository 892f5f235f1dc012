/*
 * Shows the phone's own map with its markers, or the fallback where no map can run. The parent
 * moves it through the handle: `show` keeps the region in a ref and moves the map in zero
 * milliseconds, without a render. The kept region is applied again when the map reports that it is
 * ready, because a call may come before that.
 */
import { useImperativeHandle, useRef } from 'react';
import { Platform, StyleSheet } from 'react-native';
import NativeMap, { Marker } from 'react-native-maps';

import { buildSettings } from '../settings';

import { MARKER_SIZE, markerBox } from './markerBox';
import type { MapViewProps, Region } from './types';

/** Google's map ends an Android app that has no key for it. */
const HAS_MAP = Platform.OS !== 'android' || Boolean(buildSettings.GOOGLE_MAPS_KEY);

export function MapView({
  ref,
  label,
  bottomPadding,
  markers,
  userPosition,
  fallback,
  onDrag,
}: MapViewProps) {
  const map = useRef<NativeMap>(null);
  // Outlives renders without causing any. Each call overwrites it, so a map that becomes ready
  // late goes to the latest region and not through all earlier ones.
  const wanted = useRef<Region>(undefined);
  const showWanted = () => wanted.current && map.current?.animateToRegion(wanted.current, 0);
  useImperativeHandle(ref, () => ({
    show(region) {
      wanted.current = region;
      showWanted();
    },
  }));

  // Without a map its ref stays null, so `show` still may be called and only notes the region.
  if (!HAS_MAP) return fallback;
  return (
    <NativeMap
      ref={map}
      accessibilityLabel={label}
      style={StyleSheet.absoluteFill}
      mapPadding={{ top: 0, right: 0, bottom: bottomPadding, left: 0 }}
      // An iPhone would ask for the position by itself, without our explanation.
      showsUserLocation={Boolean(userPosition)}
      showsMyLocationButton={false}
      moveOnMarkerPress={false}
      toolbarEnabled={false}
      onMapReady={showWanted}
      onPanDrag={onDrag}
    >
      {markers.map(({ id, position, label: name, content, isOnTop, onPress }) => (
        <Marker
          key={id}
          accessibilityLabel={name}
          coordinate={{ latitude: position.lat, longitude: position.long }}
          centerOffset={{ x: 0, y: -MARKER_SIZE / 2 }}
          style={markerBox}
          zIndex={isOnTop ? 1 : 0}
          onPress={onPress}
        >
          {content}
        </Marker>
      ))}
    </NativeMap>
  );
}
