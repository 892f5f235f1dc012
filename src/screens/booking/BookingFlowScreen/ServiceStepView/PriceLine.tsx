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
      <View style={styles.dot} />
      <Text type="P2">
        {texts.members}
        <Text type="H3" color={Colors.ctaColor1}>
          {memberPrice}
        </Text>
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  pair: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: spacing['3xs'],
    rowGap: spacing['5xs'],
  },
  dot: { width: 3, height: 3, borderRadius: 2, backgroundColor: Colors.textColor3 },
});
