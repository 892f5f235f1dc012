/*
 * Lists an order's amounts from subtotal to total, one PriceRow for each. They come straight from
 * the confirmation, except for the discount and the free shipping, which shippingOf works out from
 * the promotions. The total is the one given, not a sum made here.
 */
import { StyleSheet, View } from 'react-native';

import { DoorDashLogo } from '@/components/OrderProduct';
import { Text } from '@/components/Text';
import type { TextVariant } from '@/components/tokens';
import { AppColors, Colors, containerStyles, spacing } from '@/components/tokens';
import { strings } from '@/text/strings';

import type { Confirmation } from './confirmation';
import { shippingOf } from './confirmation';

const texts = strings.CHECKOUT;

export function MoneySummary({ confirmation }: { confirmation: Confirmation }) {
  const { subTotal, credits, shipping, tax, tip_amount: tip, total } = confirmation;
  // This discount includes shipping that a promotion paid for. With 5 off and free shipping worth
  // 7.95 its row reads $12.95, while the shipping row reads as free.
  const { isFree, isDoorDash, discount } = shippingOf(confirmation);
  // Credits, discount and tip are left out at zero. The double negation matters: a bare 0 would be
  // rendered as text outside a Text, which React Native refuses. A tax of 0 still shows, as $0.00.
  return (
    <View style={styles.rows}>
      <PriceRow title={texts.subtotal} price={subTotal} />
      {!!credits && <PriceRow title={texts.credits} price={credits} isSaving />}
      {!!discount && <PriceRow title={texts.discount} price={discount} isSaving />}
      <View>
        <PriceRow title={texts.shipping} price={isFree ? 'free' : shipping} isSaving={isFree} />
        {isDoorDash && (
          <View style={styles.row}>
            <Text type="H3">{texts.shippingMethod}</Text>
            <DoorDashLogo />
          </View>
        )}
      </View>
      <PriceRow title={texts.tax} price={tax} />
      {!!tip && <PriceRow title={texts.tip} price={tip} />}
      <View style={styles.rule} />
      <PriceRow title={texts.orderTotal} price={total} type="H2_B" />
    </View>
  );
}

interface PriceRowProps {
  title: string;
  /** Without one there is no row: an amount that isn't known must not read as free. */
  price: number | 'free' | null | undefined;
  type?: TextVariant;
  isSaving?: boolean;
}

function PriceRow({ title, price, type = 'P1', isSaving = false }: PriceRowProps) {
  // Stops null and undefined, but lets 0 through, which reads $0.00 and not as free.
  if (price !== 'free' && typeof price !== 'number') return null;
  // Two decimals always, so 7.5 becomes 7.50. For a free row the spoken label says 0.00 while the
  // eye sees the word.
  const amount = (price === 'free' ? 0 : price).toFixed(2);
  const label = strings.formatString(strings.PAYMENT_DETAILS.rowLabel, title, amount);
  return (
    <View accessible role="group" accessibilityLabel={label} accessibilityHint={label} style={styles.row}>
      <Text type="H3">{title}</Text>
      <Text type={type} color={isSaving ? AppColors.moneyGreen : undefined}>
        {price === 'free' ? strings.FREE : `$${amount}`}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  rows: { gap: spacing.lg },
  row: { ...containerStyles.centerSpacedRowContainer, minHeight: 24 },
  rule: { height: 1, backgroundColor: Colors.uiColor5 },
});
