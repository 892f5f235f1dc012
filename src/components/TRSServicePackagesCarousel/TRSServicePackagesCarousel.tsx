/*
 * Filters the packages, picks one of two card designs and hands both the list and the card's size
 * to the carousel. The cards know nothing of the list: their taps are wrapped here so that the
 * caller receives the package concerned.
 */
import { StyleSheet, View } from 'react-native';

import { Carousel } from '@/components/Carousel';
import { SCREEN_WIDTH, spacing } from '@/components/tokens';
import type { TRSServicePackageListItem } from '@/data/records/salon';

import { TRSServicePackageCard } from './TRSServicePackageCard';
import { TRSServicePackageCardCompact } from './TRSServicePackageCardCompact';

/**
 * At most 320, and less on narrow screens. If `spacing.lg` were 16, a screen of 360 would give 320
 * and one of 320 would give 288.
 */
const CARD_WIDTH = Math.min(320, SCREEN_WIDTH - 2 * spacing.lg);

interface TRSServicePackagesCarouselProps {
  trsServicePackages: TRSServicePackageListItem[];
  /** For choosing one in a booking: low cards, and none for expired packages. */
  compact?: boolean;
  onBookTap: (servicePackage: TRSServicePackageListItem) => void;
  /**
   * Not used by compact cards. Without it, a tap on the buy again button does nothing.
   */
  onBuyAgainTap?: (servicePackage: TRSServicePackageListItem) => void;
}

/** The salon services that the customer paid for in advance. */
export function TRSServicePackagesCarousel({
  trsServicePackages,
  compact = false,
  onBookTap,
  onBuyAgainTap,
}: TRSServicePackagesCarouselProps) {
  // The full form keeps expired packages, since its cards offer to buy them again.
  const shown = trsServicePackages.filter(({ status }) => !compact || status !== 'expired');
  // Tested after filtering, so a compact list of nothing but expired packages draws nothing
  // either.
  if (!shown.length) return null;

  // The height comes from the same component that `renderItem` chooses; the two conditions must
  // stay alike.
  return (
    <Carousel
      data={shown}
      itemWidth={CARD_WIDTH}
      itemHeight={(compact ? TRSServicePackageCardCompact : TRSServicePackageCard).height}
      renderItem={({ item }) => (
        <View role="group" aria-label={item.name} style={styles.card}>
          {compact ? (
            <TRSServicePackageCardCompact {...item} onTap={() => onBookTap(item)} />
          ) : (
            <TRSServicePackageCard
              {...item}
              onBookTap={() => onBookTap(item)}
              onBuyAgainTap={() => onBuyAgainTap?.(item)}
            />
          )}
        </View>
      )}
    />
  );
}

/**
 * The same width that the carousel is told as `itemWidth`.
 */
const styles = StyleSheet.create({ card: { width: CARD_WIDTH } });
