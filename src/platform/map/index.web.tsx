/*
 * Draws the map in a browser with a library that is loaded when the component mounts. Until then
 * only the ground and the credits show; once the drawn map is in the state, the markers and the
 * customer's dot are mounted and follow it by themselves. The parent's `show` goes straight to the
 * drawn map, and its last region is kept for a map that arrives later. A failure to load or draw
 * is logged and brings the fallback.
 */
import type { PropsWithChildren } from 'react';
import { useEffect, useEffectEvent, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { clipped } from '../clipped';
import type { Position } from '../location';
import { logError } from '../log';
import { buildSettings } from '../settings';

import type { DrawnMap } from './browser/drawMap';
import { MARKER_SIZE, markerBox } from './markerBox';
import type { MapViewProps, Region } from './types';

/**
 * The tiles' credit is dropped when it is empty, so that no stray separator starts the line.
 */
const CREDITS = [buildSettings.MAP_TILES_CREDIT, '© OpenStreetMap contributors', 'GeoNames'].filter(Boolean);

export function MapView({
  ref,
  label,
  bottomPadding,
  markers,
  userPosition,
  palette,
  fallback,
  onDrag,
}: MapViewProps) {
  const ground = useRef<View>(null);
  const wanted = useRef<Region>(undefined);
  const [map, setMap] = useState<DrawnMap | 'failed'>();
  // Calls the latest `onDrag` without being a dependency of the effect below. As a dependency, a
  // new function from the parent would tear the map down and draw it anew.
  const reportDrag = useEffectEvent(onDrag);

  useEffect(() => {
    let drawn: DrawnMap | undefined;
    let isGone = false;
    // The library and the outlines are heavy, and come only when a map opens.
    import('./browser/drawMap')
      .then(({ drawMap }) => {
        // The component may be gone, or the effect run again, while the import is pending. A map
        // drawn then would never be removed, since the cleanup has already run.
        if (isGone) return;
        const element = ground.current as unknown as HTMLElement;
        drawn = drawMap(element, { bottomPadding, palette, onDrag: () => reportDrag() });
        setMap(drawn);
      })
      .catch((error) => {
        logError('No map', error);
        setMap('failed');
      });
    // Covers both orders: the flag stops a map that isn't drawn yet, and `remove` takes away one
    // that is.
    return () => {
      isGone = true;
      drawn?.remove();
    };
  }, [bottomPadding, palette]);

  // Runs again when the map arrives or is replaced, and at once shows the region kept so far. A
  // `show` during loading is therefore not lost, and a map redrawn for a new padding or palette
  // returns to the last region asked for.
  useImperativeHandle(ref, () => {
    const showWanted = () => map !== 'failed' && wanted.current && map?.show(wanted.current);
    showWanted();
    return {
      show(region) {
        wanted.current = region;
        showWanted();
      },
    };
  }, [map]);

  if (map === 'failed') return fallback;
  return (
    <View
      ref={ground}
      role="group"
      aria-label={label}
      style={[styles.ground, { backgroundColor: palette.land }]}
    >
      {map && userPosition && (
        <Anchored map={map} position={userPosition}>
          <View testID="map-user-position" style={styles.dot} />
        </Anchored>
      )}
      {map &&
        markers.map(({ id, position, label: name, content, isOnTop, onPress }) => (
          <Anchored key={id} map={map} position={position} isOnTop={isOnTop}>
            <Pressable role="button" aria-label={name} aria-current={isOnTop} onPress={onPress}>
              {content}
            </Pressable>
          </Anchored>
        ))}
      <Text
        numberOfLines={1}
        style={[
          styles.credits,
          { color: palette.text, backgroundColor: palette.land, fontFamily: palette.fontFamily },
        ]}
      >
        {CREDITS.join(' · ')}
      </Text>
    </View>
  );
}

type AnchoredProps = PropsWithChildren<{ map: DrawnMap; position: Position; isOnTop?: boolean }>;

/** Keeps to a place on the map. It lies inside the map's element, so that a drag or the wheel works on it too. */
function Anchored({ map, position: { lat, long }, isOnTop, children }: AnchoredProps) {
  const box = useRef<View>(null);
  // Places the box before the browser paints, so that it doesn't flash in the corner. Later moves
  // write the style directly, without a render for each frame. Comparing `lat` and `long` as
  // numbers keeps the subscription when the parent passes a new but equal position, and the
  // returned function ends it.
  useLayoutEffect(() => {
    const { style } = box.current as unknown as HTMLElement;
    return map.follow({ lat, long }, ({ x, y }) => (style.transform = `translate(${x}px, ${y}px)`));
  }, [map, lat, long]);
  return (
    <View ref={box} style={[styles.anchored, isOnTop && styles.onTop]}>
      {children}
    </View>
  );
}

const DOT_SIZE = 20;

/**
 * An anchored box is shifted by half its width and its full height, so that the middle of its
 * lower edge is the point that `follow` gives. For the point (100, 80) the box of 54 reaches from
 * 73 to 127 across and from 26 to 80 down. The dot's negative margin lowers it by half its size,
 * which puts its center on the point. The layers rise from markers (1) over the one on top (2) to
 * the credits (3).
 */
const styles = StyleSheet.create({
  ground: { ...StyleSheet.absoluteFill, ...clipped },
  anchored: {
    ...markerBox,
    position: 'absolute',
    top: -MARKER_SIZE,
    left: -MARKER_SIZE / 2,
    zIndex: 1,
    pointerEvents: 'box-none',
  },
  onTop: { zIndex: 2 },
  dot: {
    width: DOT_SIZE,
    height: DOT_SIZE,
    marginBottom: -DOT_SIZE / 2,
    borderRadius: DOT_SIZE / 2,
    borderWidth: 3,
    borderColor: '#ffffff',
    backgroundColor: '#1a73e8',
    boxShadow: '0 0 0 8px #1a73e833',
  },
  credits: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    paddingLeft: 8,
    // Clear of a screen's round corner.
    paddingRight: 20,
    borderTopLeftRadius: 4,
    zIndex: 3,
    fontSize: 10,
    lineHeight: 13,
  },
});
