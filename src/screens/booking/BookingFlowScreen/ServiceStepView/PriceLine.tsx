import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { Colors, spacing } from '@/components/tokens';
import { strings } from '@/text/strings';

const texts = strings.TRS_SERVICE_CARD;

/** A price alone, or beside what members pay. */
export function PriceLine({ price, memberPrice }: { price: string; memberPrice?: string }) {
  if (!memberPrice) return <Text type="H3">{price}</Text>;
  return (
    <View style={styles.pair}>
      <Text type="P2">
        {texts.nonMember}
        <Text type="H3">{price}</Text>
      </Text>
      <View style={styles.members}>
        <View style={styles.dot} />
        <Text type="P2">
          {texts.members}
          <Text type="H3" color={Colors.ctaColor1}>
            {memberPrice}
          </Text>
        </Text>
      </View>
    </View>
  );
}

const GAP = 15;
const DOT_SIZE = 3;

const styles = StyleSheet.create({
  pair: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: GAP,
    overflow: 'hidden',
    rowGap: spacing['5xs'],
  },
  members: { justifyContent: 'center' },
  // It stands in the gap, and so is cut off where the second price takes a line of its own.
  dot: {
    position: 'absolute',
    left: -(GAP + DOT_SIZE) / 2,
    width: DOT_SIZE,
    height: DOT_SIZE,
    borderRadius: 2,
    backgroundColor: Colors.textColor3,
  },
});
