/*
 * Lets the customer find a salon by leafing through cards, tapping pins or entering a zip code.
 * Every way ends in a scroll of the carousel, whose offset then moves the map. A search that finds
 * no salon swaps the cards for the empty view, until another search or a tap on a pin brings them
 * back. The effects turn changes of the found index into calls on the carousel's and the map's
 * handles.
 */
import type { ComponentRef } from 'react';
import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { useSharedValue } from 'react-native-reanimated';

import { Scaffold } from '@/components/Screen';
import type { TextField } from '@/components/TextField';
import { useTRSLocations } from '@/data/queries/salons';
import type { Tressary } from '@/data/records/salon';
import { goBack } from '@/navigation/go';
import type { ScreenProps } from '@/navigation/parameters';
import type { TRS_LOCATIONS_SCREEN } from '@/navigation/routes';
import { clipped } from '@/platform/clipped';

import type { CarouselHandle } from './TRSLocationsCarousel';
import { TRSLocationsCarousel } from './TRSLocationsCarousel';
import { TRSLocationsEmptyView } from './TRSLocationsEmptyView';
import type { SalonMapHandle } from './TRSLocationsMapView';
import { TRSLocationsMapView } from './TRSLocationsMapView';
import { ViewSwitcher } from './ViewSwitcher';
import { ZipcodeSearchField } from './ZipcodeSearchField';
import { useNearestTRS } from './useNearestTRS';

const SCROLL_ANIM_DURATION_IN_MS = 1000;

/**
 * Gives -1 for a missing id and also while the list is not loaded, so the effects below wait for
 * both.
 */
const indexOf = (tressarys: Tressary[], id?: number) => tressarys.findIndex((salon) => salon.id === id);

/** The salons as cards over a map. One number, the cards' offset, keeps cards, map and pins in step. */
export function TRSLocationsScreen({ route, navigation }: ScreenProps<typeof TRS_LOCATIONS_SCREEN>) {
  const { tressarys, isError, refetch } = useTRSLocations();
  const { nearestTRS, isLoading, isEmpty, fetchNearestTRS } = useNearestTRS();
  // Set by a tap on a pin while the empty view is up: the failed search still counts as empty, yet
  // the cards must return.
  const [wasPinTapped, setPinTapped] = useState(false);
  const carouselAbsOffset = useSharedValue(0);
  const map = useRef<SalonMapHandle>(null);
  const carousel = useRef<CarouselHandle>(null);
  const zipField = useRef<ComponentRef<typeof TextField>>(null);

  const show = isEmpty && !wasPinTapped ? 'second' : 'first';
  const ownIndex = indexOf(tressarys, route.params?.trs?.id);
  const nearestIndex = indexOf(tressarys, nearestTRS?.id);

  // Runs before painting and without animation, so that the screen opens on the given salon
  // instead of travelling to it. The index goes from -1 to, say, 4 when the list arrives, which
  // triggers it.
  useLayoutEffect(() => {
    if (ownIndex >= 0) carousel.current?.scrollTo({ index: ownIndex, animated: false });
  }, [ownIndex]);

  // A new search drops the previous answer, so the index passes through -1 and the effect runs
  // again even when the same salon is found.
  useEffect(() => {
    if (nearestIndex < 0) return;
    carousel.current?.scrollTo({ index: nearestIndex, animated: true });
    // Its card may be the current one already, with the map dragged elsewhere.
    map.current?.followTRSsLocations();
  }, [nearestIndex]);

  // The empty view may have sent the map to the customer; with the cards back, it has to follow
  // them again.
  useEffect(() => {
    if (show === 'first') map.current?.followTRSsLocations();
  }, [show]);

  // The tap on a pin is forgotten first, or a second empty result would stay hidden behind the
  // cards. If the list of salons failed to load, it is fetched again too, since a found salon has
  // no index without it.
  const search = (zip: string) => {
    zipField.current?.blur();
    setPinTapped(false);
    fetchNearestTRS(zip);
    if (isError) refetch();
  };
  const bringCard = (id: number) => {
    setPinTapped(isEmpty);
    carousel.current?.scrollTo({ index: indexOf(tressarys, id), animated: false });
  };

  return (
    <Scaffold screenId="TRS_LOCATIONS_SCREEN" style={clipped}>
      <TRSLocationsMapView
        ref={map}
        tressarys={tressarys}
        carouselAbsOffset={carouselAbsOffset}
        onPinTap={bringCard}
        onDrag={() => zipField.current?.blur()}
      />
      <ZipcodeSearchField ref={zipField} isLoading={isLoading} onSubmit={search} />
      <ViewSwitcher
        show={show}
        firstView={
          <TRSLocationsCarousel
            ref={carousel}
            tressarys={tressarys}
            carouselAbsOffset={carouselAbsOffset}
            scrollAnimDurationInMs={SCROLL_ANIM_DURATION_IN_MS}
            onTRSSelected={() => navigation.isFocused() && goBack()}
          />
        }
        secondView={
          <TRSLocationsEmptyView
            onGoToMyLocationTap={() => map.current?.fitCustomerLocation()}
            onSearchByZipcodeTap={() => zipField.current?.focus()}
          />
        }
      />
    </Scaffold>
  );
}
