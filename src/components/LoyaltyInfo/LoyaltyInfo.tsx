import { StyleSheet, View } from 'react-native';

import { svgIcons } from '@/assets/svgIcons';
import { Image } from '@/components/Image';
import { Text } from '@/components/Text';
import { TouchableOpacity } from '@/components/TouchableOpacity';
import { borderRadius, cardShadowSm, Colors, responsiveValue, spacing } from '@/components/tokens';
import { formatPrice } from '@/text/prices';
import { strings } from '@/text/strings';

const texts = strings.TRESSARY_SUBSCRIPTION;

interface LoyaltyInfoProps {
  balanceCredit?: number;
  allTimeCredit?: number;
  totalSavings?: number;
  renderTotalSavings?: boolean;
  setShowCreditsInfo: (isShown: boolean) => void;
  setShowTotalSavingsInfo?: (isShown: boolean) => void;
}

/** A member's rewards and savings in figures. Those on a card explain themselves when pressed. */
export function LoyaltyInfo({
  balanceCredit,
  allTimeCredit,
  totalSavings,
  renderTotalSavings = false,
  setShowCreditsInfo,
  setShowTotalSavingsInfo,
}: LoyaltyInfoProps) {
  return (
    <View style={styles.row}>
      <FigureCard
        amount={balanceCredit}
        label={texts.creditBalance}
        onPress={() => setShowCreditsInfo(true)}
      />
      <View style={styles.divider} />
      <View style={styles.figure}>
        <Figure amount={allTimeCredit} label={texts.creditAllTime} color={Colors.textColor3} />
      </View>
      {renderTotalSavings && (
        <>
          <View style={styles.divider} />
          <FigureCard
            amount={totalSavings}
            label={texts.totalSavings}
            onPress={() => setShowTotalSavingsInfo?.(true)}
          />
        </>
      )}
    </View>
  );
}

interface FigureProps {
  amount?: number;
  label: string;
}

function Figure({ amount, label, color }: FigureProps & { color?: string }) {
  return (
    <>
      <Text type="P1_B" color={color}>
        {formatPrice(amount || 0)}
      </Text>
      <Text type="LABEL" color={color} textAlign="center" style={styles.label}>
        {label}
      </Text>
    </>
  );
}

function FigureCard({ onPress, ...figure }: FigureProps & { onPress: () => void }) {
  return (
    <TouchableOpacity role="button" style={[styles.figure, styles.card]} onPress={onPress}>
      <Figure {...figure} />
      <Image isLocalSvg source={svgIcons.INFO} style={styles.info} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing['2xs'] },
  figure: { flex: 1, alignItems: 'center', paddingVertical: spacing.sm },
  card: { ...cardShadowSm, borderRadius: borderRadius.sm, backgroundColor: Colors.uiColor1 },
  label: { fontSize: responsiveValue({ sm: 8, md: 9, lg: 9 }), lineHeight: 12 },
  info: { position: 'absolute', top: 5, right: 5, width: 11, height: 11, tintColor: Colors.ctaColor1 },
  divider: { width: 2, height: 31, backgroundColor: Colors.uiColor5 },
});
