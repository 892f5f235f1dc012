/*
 * Shows a rating either as five stars or as one star beside the number, followed by the count of
 * reviews if there are any. The same row serves as plain display and as a button, depending on
 * whether the caller passes onPress.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { TouchableOpacity } from '@/components/TouchableOpacity';
import { testIds } from '@/components/testIds';
import { Colors, spacing } from '@/components/tokens';
import { strings } from '@/text/strings';

import { Star, Stars } from './Stars';

const texts = strings.PDP_SCREEN.reviews;

interface StarRatingProps {
  /**
   * Left out, it counts as 0 and gives five empty stars.
   */
  rating?: number;
  /**
   * At 0 or left out, the count and its dividing line are not drawn.
   */
  reviewsCount?: number;
  /** One star beside the rating as a number. */
  renderStar?: boolean;
  onPress?: () => void;
  /**
   * Applied after the row's own style, so it can override it: a review card replaces the bottom
   * margin this way.
   */
  containerStyles?: StyleProp<ViewStyle>;
}

export function StarRating({
  rating = 0,
  reviewsCount = 0,
  renderStar = false,
  onPress,
  containerStyles,
}: StarRatingProps) {
  // Without a handler the row is a plain View and gets no button role, so that screen readers do
  // not announce something to press.
  const Frame = onPress ? TouchableOpacity : View;
  const countLabel = strings.formatString(texts.reviewsAccessibilityLabel, reviewsCount);
  return (
    <Frame
      {...(onPress && { role: 'button', onPress })}
      testID={testIds.STAR_RATING}
      style={[styles.row, containerStyles]}
    >
      {renderStar ? (
        <>
          <Star partial={1} starSize={19} />
          <Text type="H1">{rating}</Text>
        </>
      ) : (
        <Stars rating={rating} count={5} starSize={15} spacing={3} />
      )}
      {reviewsCount > 0 && (
        <View
          accessible
          role="group"
          accessibilityLabel={countLabel}
          accessibilityHint={countLabel}
          style={styles.count}
        >
          <Text>
            <Text type="P1_B">{reviewsCount}</Text> {texts.title}
          </Text>
        </View>
      )}
    </Frame>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: spacing['2xs'],
    marginBottom: spacing.lg,
  },
  count: { paddingLeft: spacing['2xs'], borderLeftWidth: 0.5, borderColor: Colors.uiColor5 },
});
