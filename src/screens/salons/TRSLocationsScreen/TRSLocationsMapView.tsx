/*
 * Shows the salons as pins on a map that follows the cards. Each change of the shared offset is
 * turned into a region and handed to the map, unless the customer's own position has been asked
 * for. That visit begins with fitCustomerLocation and lasts until followTRSsLocations ends it.
 * Taps on pins and drags of the map are reported to the parent, which moves the cards in turn.
 */
import type { Ref } from 'react';
import { useCallback, useEffect, useImperativeHandle, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { Text } from '@/components/Text';
import { AppColors, Colors, containerStyles, fonts, SMALL_DEVICE } from '@/components/tokens';
import type { GeoLocation, Tressary } from '@/data/records/salon';
import { getCurrentPosition } from '@/platform/location';
import { MapView } from '@/platform/map';
import type { MapHandle, MapPalette } from '@/platform/map/types';
import { strings } from '@/text/strings';

import { CARD_HEIGHT } from './TRSLocationCard';
import { TRSMapPin } from './TRSMapPin';
import { regionAround, regionAt } from './carouselOffset';
import { usePassingCard } from './usePassingCard';

export interface SalonMapHandle {
  fitCustomerLocation: () => void;
  followTRSsLocations: () => void;
}

interface TRSLocationsMapViewProps {
  ref: Ref<SalonMapHandle>;
  tressarys: Tressary[];
  carouselAbsOffset: SharedValue<number>;
  /**
   * Gets the salon's id, not its place in the list.
   */
  onPinTap: (id: number) => void;
  onDrag: () => void;
}

/** On a short screen, the middle above the cards would put the current pin behind the zip field. */
const BOTTOM_PADDING = SMALL_DEVICE ? CARD_HEIGHT - 70 : CARD_HEIGHT;

const PALETTE: MapPalette = {
  land: Colors.uiColor11,
  water: AppColors.mapWater,
  stateLine: Colors.uiColor7,
  countyLine: Colors.uiColor10,
  text: Colors.brandColor2,
  fontFamily: fonts.PRIMARY_FONT_REGULAR,
  boldFontFamily: fonts.PRIMARY_FONT_BOLD,
};

const texts = strings.TRS_LOCATIONS_MAP;

export function TRSLocationsMapView({
  ref,
  tressarys,
  carouselAbsOffset,
  onPinTap,
  onDrag,
}: TRSLocationsMapViewProps) {
  const map = useRef<MapHandle>(null);
  /** Stays set while the map is, or is about to be, at the customer's position. */
  const visitToCustomer = useRef<object>(undefined);
  const [userPosition, setUserPosition] = useState<GeoLocation | null>(null);
  const current = usePassingCard(carouselAbsOffset, tressarys.length);
  // Kept between renders because followCards, and through it the reaction below, depends on it; a
  // new array each time would set both up again with every render.
  const places = useMemo(() => tressarys.map(({ geolocation }) => geolocation), [tressarys]);

  // Asked once on mounting, to mark the customer on the map without moving it.
  useEffect(() => void getCurrentPosition().then(setUserPosition), []);

  const followCards = useCallback(
    (offset: number) => {
      // At offset 1.5 this is the point halfway between the second and the third salon; without
      // salons there is no region and the map stays put.
      const region = regionAt(offset, places);
      if (region && !visitToCustomer.current) map.current?.show(region);
    },
    [places],
  );
  // The offset changes on the UI thread, but the map's handle belongs to the JavaScript side, so
  // each value has to be sent across.
  useAnimatedReaction(
    () => carouselAbsOffset.get(),
    (offset) => scheduleOnRN(followCards, offset),
    [followCards],
  );

  useImperativeHandle(ref, () => ({
    async fitCustomerLocation() {
      // A fresh object for each call tells the visits apart: after two quick taps, the first call
      // finds another object here and leaves the map alone.
      const visit = (visitToCustomer.current = {});
      const position = await getCurrentPosition();
      if (!position) return;
      setUserPosition(position);
      // The cards may have come back while the position took its time.
      if (visitToCustomer.current === visit) map.current?.show(regionAround(position));
    },
    followTRSsLocations() {
      // Must come before followCards, which does nothing while a visit is set.
      visitToCustomer.current = undefined;
      followCards(carouselAbsOffset.get());
    },
  }));

  return (
    <MapView
      ref={map}
      label={texts.label}
      bottomPadding={BOTTOM_PADDING}
      palette={PALETTE}
      userPosition={userPosition}
      markers={tressarys.map(({ id, name, geolocation }, index) => ({
        id,
        position: geolocation,
        label: strings.formatString(texts.pinLabel, name),
        content: <TRSMapPin index={index} count={tressarys.length} carouselAbsOffset={carouselAbsOffset} />,
        isOnTop: index === current,
        onPress: () => onPinTap(id),
      }))}
      fallback={
        <View style={styles.fallback}>
          <Text color={Colors.textColor4}>{texts.unavailable}</Text>
        </View>
      }
      onDrag={onDrag}
    />
  );
}

/**
 * The padding lifts the message into the part that the cards leave free.
 */
const styles = StyleSheet.create({
  fallback: {
    ...containerStyles.centerContainer,
    flex: 1,
    paddingBottom: CARD_HEIGHT,
    backgroundColor: Colors.uiColor11,
  },
});
