/*
 * Draws one row in the list of payment methods. The same row serves two modes: in a picker a press
 * chooses the method, elsewhere it opens the details. A few flags derived from the record settle
 * whether the row can be pressed, how it looks and what a screen reader says. A method that has
 * failed but still has subscriptions also gets a button to replace it, though not in a picker.
 */
import { StyleSheet, View } from 'react-native';

import { BlackCheckIcon } from '@/assets/icons';
import { Button } from '@/components/Button';
import { Chevron } from '@/components/Chevron';
import { Image } from '@/components/Image';
import { PaymentMethodText } from '@/components/PaymentMethodText';
import { TouchableOpacity } from '@/components/TouchableOpacity';
import { Colors, commonStyles, spacing } from '@/components/tokens';
import type { PaymentProfileRecord } from '@/data/records/payment';
import { isSelectable, needsAttention } from '@/data/selectors/paymentPredicates';
import { PAYMENT_GATEWAYS } from '@/text/paymentConstants';
import { strings } from '@/text/strings';

import { spokenName } from '../spokenName';

const texts = strings.PAYMENT_METHODS_SCREEN;

interface CardItemProps {
  method: PaymentProfileRecord;
  /** Carries the check mark. */
  isDefault?: boolean;
  isSelectPaymentMethodMode: boolean;
  /**
   * One handler for both modes; the parent decides whether it chooses the method or opens it.
   */
  onPress: () => void;
  onReplacePaymentMethod: () => void;
}

export function CardItem({
  method,
  isDefault = false,
  isSelectPaymentMethodMode: isPicker,
  onPress,
  onReplacePaymentMethod,
}: CardItemProps) {
  // Affects several parts at once: the spoken label gains a warning, the chevron goes, and the row
  // isn't dimmed even if it can't be chosen.
  const hasFailed = needsAttention(method);
  // Zero for a record without subs. A failed method with 2 subscriptions gets the replace button,
  // one with none doesn't.
  const linkedCount = method.subs?.length ?? 0;
  // Outside a picker this alone decides whether the row reacts, so an afterpay row is drawn but
  // disabled there. A failed method loses its chevron yet can still be opened.
  const hasDetail = !isPicker && method.paymentGateway !== PAYMENT_GATEWAYS.afterpay;
  // Can be true in a picker only. Such a row stays in the list but takes no press, so onPress
  // isn't called for a method that isn't selectable.
  const isOutOfChoice = isPicker && !isSelectable(method);

  return (
    <View style={styles.item}>
      <TouchableOpacity
        role="button"
        aria-label={[spokenName(method), hasFailed && texts.paymentMethodNotLongerValid]
          .filter(Boolean)
          .join(', ')}
        aria-current={isDefault}
        accessibilityHint={hasDetail ? hintOf(method) : undefined}
        disabled={isPicker ? isOutOfChoice : !hasDetail}
        style={styles.row}
        onPress={onPress}
      >
        <View style={[styles.method, isOutOfChoice && !hasFailed && commonStyles.outOfStockView]}>
          <PaymentMethodText method={method} linkedCount={linkedCount} needsAttention={hasFailed} />
        </View>
        {isDefault && <Image aria-hidden isLocalSvg source={BlackCheckIcon} style={styles.check} />}
        {hasDetail && !hasFailed && <Chevron direction="right" size={18} />}
      </TouchableOpacity>
      {!isPicker && hasFailed && linkedCount > 0 && (
        <Button
          inverseStyle
          title={texts.UPDATE_SUBSCRIPTION.selectMethodButton}
          style={styles.replace}
          onPress={onReplacePaymentMethod}
        />
      )}
    </View>
  );
}

/**
 * A ccType comes first and means the card hint, whatever the gateway. Without one only PayPal has
 * a hint; other methods are announced without any.
 */
function hintOf({ ccType, paymentGateway }: PaymentProfileRecord) {
  if (ccType) return texts.creditCardAccessibilityHint;
  return paymentGateway === PAYMENT_GATEWAYS.paypal ? texts.payPalAccessibilityHint : undefined;
}

const styles = StyleSheet.create({
  item: { borderBottomWidth: 1, borderColor: Colors.uiColor5 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    paddingVertical: 27,
    paddingLeft: spacing.lg,
    paddingRight: 19,
  },
  method: { flex: 1 },
  check: { width: 18, height: 18, tintColor: Colors.textColor1 },
  replace: { width: '80%', alignSelf: 'center', marginTop: -spacing['2xs'], marginBottom: spacing['2xl'] },
});
