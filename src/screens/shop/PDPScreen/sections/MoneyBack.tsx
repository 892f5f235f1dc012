/*
 * Draws the centered money-back block of a product page, with a round badge that sticks out over
 * its upper edge. The badge is out of the layout flow, so the distances in the styles have to make
 * room for it.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { images } from '@/assets/images';
import { Image } from '@/components/Image';
import { Text } from '@/components/Text';
import { Colors, containerStyles, spacing } from '@/components/tokens';
import { strings } from '@/text/strings';

const { moneyBackTitle, moneyBackText } = strings.PDP_SCREEN;

/** With `applyMarginTop`, what stands above has left room for the badge. */
export const MoneyBack = memo(function MoneyBack({ applyMarginTop }: { applyMarginTop: boolean }) {
  return (
    <View style={[styles.block, !applyMarginTop && styles.room]}>
      <View style={styles.badge}>
        <Image source={images.PDP.MONEY_BACK} style={styles.picture} />
      </View>
      <Text type="H2_B" role="heading" color={Colors.ctaColor1} textAlign="center">
        {moneyBackTitle}
      </Text>
      <Text textAlign="center">{moneyBackText}</Text>
    </View>
  );
});

/**
 * The badge starts 45 above the block and is 114 high, so it reaches 69 into it; the top padding
 * of 80 leaves 11 before the title. Of the margin of 70 in `room`, 25 stay free above the badge.
 * Change these numbers together.
 */
const styles = StyleSheet.create({
  block: {
    alignItems: 'center',
    gap: spacing['2xs'],
    paddingTop: 80,
    paddingBottom: 40,
    paddingHorizontal: 33,
    backgroundColor: Colors.uiColor11,
  },
  room: { marginTop: 70 },
  badge: {
    ...containerStyles.centerContainer,
    position: 'absolute',
    top: -45,
    width: 114,
    height: 114,
    borderRadius: 57,
    backgroundColor: Colors.uiColor11,
  },
  picture: { width: 90, height: 90 },
});
