/*
 * Shows the salons found by a search in two groups, those that can supply the bag and those that
 * cannot, or a message if there are none. It keeps no choice itself: `chosenId` comes from the
 * parent, and a choice goes back through `onChoose`.
 */
import { StyleSheet, View } from 'react-native';

import { StoreIcon } from '@/assets/icons';
import { Image } from '@/components/Image';
import { Text } from '@/components/Text';
import { Colors, spacing } from '@/components/tokens';
import type { PickUpLocation } from '@/data/records/shop';
import { strings } from '@/text/strings';

import { isAvailable } from '../pickUp';

import { TressaryInfoCell } from './TressaryInfoCell';

const texts = strings.BOPIS_SCREEN;

interface SalonChoicesProps {
  salons: PickUpLocation[];
  /**
   * Only needed for the message that nothing was found.
   */
  zipCode: string;
  chosenId?: number;
  onChoose: (id: number) => void;
}

/** What a search found: first the salons that have the whole bag in stock. */
export function SalonChoices({ salons, zipCode, chosenId, onChoose }: SalonChoicesProps) {
  if (!salons.length) return <BOPISEmptyState zipCode={zipCode} />;

  // An empty group gives false, which React does not draw, so no title stands without salons.
  const group = (title: string, stores: PickUpLocation[]) =>
    stores.length > 0 && (
      <View role="radiogroup" aria-label={title}>
        <Text type="H3" role="heading">
          {title}
        </Text>
        {stores.map((store) => (
          <TressaryInfoCell
            key={store._id}
            store={store}
            disabled={!isAvailable(store)}
            isChosen={store._id === chosenId}
            onChoose={() => onChoose(store._id)}
          />
        ))}
      </View>
    );
  // Both filters use the same test, once negated, so a salon lands in exactly one group. The order
  // of the search is kept within each.
  return (
    <>
      {group(texts.tressarysInStockLabel, salons.filter(isAvailable))}
      {group(
        texts.tressarysUnavailable,
        salons.filter((salon) => !isAvailable(salon)),
      )}
    </>
  );
}

/**
 * Repeats the zip code in quotes, so that a typing mistake is easy to spot.
 */
const BOPISEmptyState = ({ zipCode }: { zipCode: string }) => (
  <View style={styles.empty}>
    <Image isLocalSvg source={StoreIcon} style={styles.store} />
    <Text type="H2" role="heading" textAlign="center">
      {`${texts.noResultsForLabel}'${zipCode}'`}
    </Text>
    <Text type="P3_SLH" textAlign="center">
      {texts.noResultsMessage}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  empty: { alignItems: 'center', paddingVertical: spacing['4xl'], gap: spacing.sm },
  store: { width: 64, height: 64, tintColor: Colors.brandColor2 },
});
