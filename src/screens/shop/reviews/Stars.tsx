/*
 * Draws a row of stars filled in proportion to a rating. Stars works out the share of each star
 * and Star draws it by laying a clipped full star over an empty one. With a rating of 3.5 out of
 * 5, the first three get 1, the fourth 0.5 and the last 0, since the share is held between 0 and
 * 1.
 */
import { StyleSheet, View } from 'react-native';

import { EmptyStar, FullStar } from '@/assets/icons';
import { Image } from '@/components/Image';
import { Colors } from '@/components/tokens';
import { strings } from '@/text/strings';

interface StarsProps {
  rating: number;
  count: number;
  starSize: number;
  spacing: number;
}

/** Filled to the exact rating. */
export function Stars({ rating, count, starSize, spacing }: StarsProps) {
  const label = strings.formatString(strings.PDP_SCREEN.reviews.reviewsRatingAccessibilityLabel, rating);
  return (
    <View
      accessible
      role="img"
      accessibilityLabel={label}
      accessibilityHint={label}
      style={[styles.row, { gap: spacing }]}
    >
      {Array.from({ length: count }, (_, place) => (
        <Star key={place} starSize={starSize} partial={Math.min(Math.max(rating - place, 0), 1)} />
      ))}
    </View>
  );
}

/**
 * Expects partial from 0 to 1 and does not limit it itself. At size 15 and 0.5 the clip is 7.5
 * wide, while the full star inside keeps its 15 and is therefore cut, not squeezed.
 */
export function Star({ partial, starSize }: { partial: number; starSize: number }) {
  const look = { width: starSize, height: starSize, tintColor: Colors.ctaColor1 };
  return (
    <View>
      <Image isLocalSvg source={EmptyStar} style={look} />
      <View style={[styles.clip, { width: starSize * partial }]}>
        <Image isLocalSvg source={FullStar} style={look} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  clip: { position: 'absolute', overflow: 'hidden' },
});
