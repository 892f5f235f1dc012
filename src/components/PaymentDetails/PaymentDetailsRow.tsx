/*
 * Lays out one line of a cost summary: a description on the left, a price on the right, and
 * optional details below. It calculates nothing, so the caller passes the final amount with its
 * sign. A price of exactly 0 becomes the word for free. The whole row is read out as a single
 * element.
 */
import { memo } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';

import { PaymentMethodIcon } from '@/components/PaymentMethodIcon';
import { Text } from '@/components/Text';
import type { TextVariant } from '@/components/tokens';
import { AppColors, Colors, spacing } from '@/components/tokens';
import { formatPrice } from '@/text/prices';
import { strings } from '@/text/strings';

const texts = strings.PAYMENT_DETAILS;

/**
 * `ccType` picks the icon; `paymentGateway` steps in when it is missing or empty.
 */
export interface ShownPaymentMethod {
  ccType?: string | null;
  paymentGateway?: string | null;
  displayName?: string | null;
}

export interface PaymentDetailsRowProps {
  /**
   * Also goes into the spoken label, where a missing description becomes empty text.
   */
  description: string | null | undefined;
  /** Of the whole line. */
  price: number | null | undefined;
  /**
   * Display only: shown as " x 2" from two upwards and never multiplied with the price.
   */
  quantity?: number | null;
  /** Shown struck through. */
  previousPrice?: number | null;
  priceType?: TextVariant;
  /**
   * The green of a free price comes after this style and overrides its colour.
   */
  priceStyle?: StyleProp<TextStyle>;
  paymentMethods?: readonly ShownPaymentMethod[] | null;
  /**
   * Shown as the current balance below the line; 0 or null leaves it out.
   */
  unusedBalance?: number | null;
  footer?: string;
}

/** What something is, and what it costs. */
export const PaymentDetailsRow = memo(function PaymentDetailsRow({
  description,
  price,
  quantity,
  previousPrice,
  priceType = 'P1',
  priceStyle,
  paymentMethods,
  unusedBalance,
  footer,
}: PaymentDetailsRowProps) {
  // A missing price is replaced by 0 because `toFixed` needs a number.
  const label = strings.formatString(texts.rowLabel, description ?? '', (price ?? 0).toFixed(2));
  // `memo` skips this render while all props are shallowly equal. Callers gain from it by passing
  // stable values, such as styles from a `StyleSheet`; a new `paymentMethods` array each time
  // draws the row again.
  return (
    <View
      accessible
      role="group"
      accessibilityLabel={label}
      accessibilityHint={label}
      style={styles.container}
    >
      <View style={styles.line}>
        <Text type="P3_B_SLH" style={styles.description}>
          {description}
          {(quantity ?? 0) > 1 && <Text type="P3_SLH" color={Colors.textColor3}>{` x ${quantity}`}</Text>}
        </Text>
        {!!previousPrice && <Text style={styles.previousPrice}>{formatPrice(previousPrice)}</Text>}
        <Text type={priceType} style={[priceStyle, price === 0 && styles.free]}>
          {price === 0 ? strings.FREE : formatPrice(price)}
        </Text>
      </View>
      {!!unusedBalance && (
        <Text type="P2" color={Colors.textColor4}>
          {strings.formatString(texts.currentBalance, unusedBalance)}
        </Text>
      )}
      {paymentMethods?.map(({ ccType, paymentGateway, displayName }, index) => (
        <View key={index} style={styles.paymentMethod}>
          <PaymentMethodIcon type={ccType || paymentGateway} />
          <Text type="P3_SLH" style={styles.description}>
            {displayName}
          </Text>
        </View>
      ))}
      {!!footer && <Text type="H3">{footer}</Text>}
    </View>
  );
});

/**
 * Aligning by baseline keeps description and price on one line of text though their type sizes may
 * differ, as they do for the total.
 */
const styles = StyleSheet.create({
  container: { paddingVertical: spacing['3xs'] },
  line: { flexDirection: 'row', alignItems: 'baseline', gap: spacing['2xs'] },
  description: { flex: 1 },
  previousPrice: { textDecorationLine: 'line-through', opacity: 0.5 },
  free: { color: AppColors.moneyGreen },
  paymentMethod: { flexDirection: 'row', alignItems: 'center' },
});
