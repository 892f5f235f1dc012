/*
 * Lets the customer leaf through the salons' cards and pick one. The pager writes its position
 * into the shared offset, from which the map and the pins take theirs, while the parent moves it
 * through the handle. Both ways of moving, by drag and by call, end in the one state that holds
 * the target page and its pace.
 */
import type { Ref } from 'react';
import { useImperativeHandle, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';

import { Pager } from '@/components/Pager';
import { spacing } from '@/components/tokens';
import { useSelectTRS } from '@/data/queries/salons';
import type { Tressary } from '@/data/records/salon';

import { CARD_HEIGHT, TRSLocationCard } from './TRSLocationCard';
import { usePassingCard } from './usePassingCard';

export interface CarouselHandle {
  scrollTo: (target: { index: number; animated: boolean }) => void;
}

interface TRSLocationsCarouselProps {
  ref: Ref<CarouselHandle>;
  tressarys: Tressary[];
  /** Is told where the cards stand. */
  carouselAbsOffset: SharedValue<number>;
  /**
   * Applies to animated calls of scrollTo; drags keep the pager's own pace.
   */
  scrollAnimDurationInMs: number;
  onTRSSelected: () => void;
}

export function TRSLocationsCarousel({
  ref,
  tressarys,
  carouselAbsOffset,
  scrollAnimDurationInMs,
  onTRSSelected,
}: TRSLocationsCarouselProps) {
  const { width } = useWindowDimensions();
  const { selectTRS, isLoading } = useSelectTRS({ onSuccess: onTRSSelected });
  // Without a duration the pager moves at its usual pace, and 0 makes it jump. The index may
  // outlive a longer list, so it is capped when it is passed on: 5 becomes 2 with three salons.
  const [move, setMove] = useState<{ index: number; duration?: number }>({ index: 0 });
  const passing = usePassingCard(carouselAbsOffset, tressarys.length);

  // This stands before the early return, so a call that comes while the list is still empty is
  // kept in the state and takes effect once there are cards.
  useImperativeHandle(ref, () => ({
    scrollTo: ({ index, animated }) => setMove({ index, duration: animated ? scrollAnimDurationInMs : 0 }),
  }));

  if (!tressarys.length) return null;
  return (
    <Pager
      align="start"
      loops={tressarys.length > 1}
      pageCount={tressarys.length}
      pageWidth={0.85 * width}
      index={Math.min(move.index, tressarys.length - 1)}
      moveDuration={move.duration}
      offset={carouselAbsOffset}
      reach={1}
      reachFrom={passing}
      style={styles.pager}
      onIndexChange={(index) => setMove({ index })}
      // Also a drag that leads back to the same card settles at the usual pace.
      onHold={() => setMove(({ index }) => ({ index }))}
      renderPage={(page) => {
        // The page number must stay below the page count, as the lookup has no check of its own.
        const { code, name, address, city, imageUrl } = tressarys[page]!;
        return (
          <View style={styles.page}>
            <TRSLocationCard
              {...{ name, address, city, imageUrl, isLoading }}
              onSelectTRSTap={() => selectTRS(code)}
            />
          </View>
        );
      }}
    />
  );
}

const styles = StyleSheet.create({
  // The screen cuts the cards off at its sides; here that would take their shadows too.
  pager: { width: '100%', height: CARD_HEIGHT, overflow: 'visible' },
  page: { marginHorizontal: spacing['4xs'] },
});
