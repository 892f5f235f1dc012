import { StyleSheet, View } from 'react-native';

import { images } from '@/assets/images';
import { Image } from '@/components/Image';
import { Text } from '@/components/Text';
import { cardShadow, Colors, containerStyles, spacing } from '@/components/tokens';
import { strings } from '@/text/strings';

import type { Cell, PerkRow } from './perkRows';

const texts = strings.PVPLUS_INTERSTITIAL;

export const PerkTable = ({ rows, price }: { rows: PerkRow[]; price: number }) => (
  <View style={styles.table}>
    <View style={[styles.row, styles.head]}>
      <Text type="P2_B" style={styles.feature}>
        {texts.perkRowTitle[0]}
      </Text>
      <Plan title={texts.perkRowTitle[1]} price={texts.perkRowSubTitle[1]} />
      <Plan title={texts.perkRowTitle[2]} price={strings.formatString(texts.perkRowSubTitle[2], price)} />
    </View>
    {rows.map(({ title, desc, yourPlan, pvPlus }, place) => (
      <View key={`PerkRow-${place}`} style={[styles.row, place % 2 === 0 && styles.shaded]}>
        <View style={styles.feature}>
          <Text type="P2_B">{title}</Text>
          <Text type="P2" color={Colors.textColor4}>
            {desc}
          </Text>
        </View>
        <Value cell={yourPlan} />
        <Value cell={pvPlus} />
      </View>
    ))}
  </View>
);

const Plan = ({ title, price }: { title: string; price: string }) => (
  <View style={[styles.value, styles.plan]}>
    <Text type="P2_B" textAlign="center">
      {title}
    </Text>
    <Text type="P2" color={Colors.textColor4}>
      {price}
    </Text>
  </View>
);

const Value = ({ cell }: { cell: Cell }) => (
  <View style={styles.value}>
    {typeof cell === 'string' ? (
      <Text type="P2_B" textAlign="center">
        {cell}
      </Text>
    ) : (
      <View
        accessible
        role="img"
        accessibilityLabel={cell ? texts.included : texts.notIncluded}
        style={[styles.mark, cell && styles.included]}
      >
        <Image source={cell ? images.WHITE_CHECK_ICON : images.WHITE_CLOSE_ICON} style={styles.icon} />
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  table: { ...cardShadow, borderRadius: 8, overflow: 'hidden', backgroundColor: Colors.uiColor1 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing['2xs'],
    minHeight: 69,
    paddingHorizontal: spacing.sm,
    paddingVertical: spacing['2xs'],
  },
  head: { minHeight: 0, alignItems: 'flex-end', paddingVertical: spacing.sm },
  shaded: { backgroundColor: Colors.uiColor3 },
  feature: { flex: 1, gap: spacing['5xs'] },
  value: { width: 68, alignItems: 'center' },
  plan: { gap: spacing['5xs'] },
  mark: {
    ...containerStyles.centerContainer,
    width: 22,
    height: 22,
    borderRadius: 11,
    backgroundColor: Colors.uiColor8,
  },
  included: { backgroundColor: Colors.ctaColor1 },
  icon: { width: 18, height: 18 },
});
