/*
 * Shows a product's average rating above five rows, from five stars down to one, each with a bar
 * for its share of the reviews.
 */
import { StyleSheet, View } from 'react-native';

import { ProgressBar } from '@/components/ProgressBar';
import { Text } from '@/components/Text';
import { Colors, spacing } from '@/components/tokens';
import type { ShownProduct } from '@/data/requests/product';
import { strings } from '@/text/strings';

import { StarRating } from '../reviews/StarRating';

const { amountOfStar, amountOfStars } = strings.ALL_REVIEWS_SCREEN;

/** The average, and how many gave each number of stars. */
export function RatingCard({ average, count, rating }: ShownProduct['reviewInfo']) {
  return (
    <View style={styles.card}>
      <StarRating renderStar rating={average} reviewsCount={count} containerStyles={styles.average} />
      {[5, 4, 3, 2, 1].map((stars) => {
        // One star takes the singular text. The label is used twice, as visible text and as the
        // name of the bar.
        const label = strings.formatString(stars === 1 ? amountOfStar : amountOfStars, stars);
        // A number of stars nobody gave counts as 0. The bar gets the share of the count: 30 of
        // 120 is 0.25, while a count of 0 yields 0 and avoids the NaN of 0 / 0.
        const given = rating?.[stars] ?? 0;
        return (
          <View key={stars} style={styles.row}>
            <Text type="P3" style={styles.stars}>
              {label}
            </Text>
            <ProgressBar label={label} progress={count && given / count} progressColor={Colors.ctaColor2} />
            <Text type="P3" textAlign="right" style={styles.given}>
              {given}
            </Text>
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: spacing['4xs'], paddingVertical: spacing['2xl'] },
  average: { marginBottom: spacing.sm },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  stars: { minWidth: 48 },
  given: { minWidth: 24 },
});
