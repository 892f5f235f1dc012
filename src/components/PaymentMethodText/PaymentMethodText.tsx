import { StyleSheet, View } from 'react-native';

import { AlertIcon } from '@/assets/icons';
import { Image } from '@/components/Image';
import { PaymentMethodIcon } from '@/components/PaymentMethodIcon';
import { Text } from '@/components/Text';
import { ColorAlpha, Colors, spacing } from '@/components/tokens';
import type { PaymentProfileRecord } from '@/data/records/payment';
import { BULLET } from '@/text/constants';
import { paymentMethodName, recurringPayments } from '@/text/paymentTexts';
import { strings } from '@/text/strings';

const texts = strings.PAYMENT_METHODS_SCREEN;
const WARNING_COLOR = `${Colors.feedbackColor1}${ColorAlpha[80]}`;
const LOGO_SIZE = 34;

interface PaymentMethodTextProps {
  method: Pick<PaymentProfileRecord, 'paymentGateway' | 'ccType' | 'ccNum' | 'displayName'>;
  /** How many subscriptions it pays. */
  linkedCount?: number;
  needsAttention?: boolean;
}

/** A payment method by its mark and its name, with what there is to know about it. */
export function PaymentMethodText({ method, linkedCount = 0, needsAttention }: PaymentMethodTextProps) {
  const remarks = [
    linkedCount > 0 && `${texts.linkedRecurringPayments} ${recurringPayments(linkedCount)}`,
    needsAttention && texts.paymentMethodNotLongerValid,
  ].filter((remark) => typeof remark === 'string');

  return (
    <View style={styles.method}>
      <View aria-hidden style={styles.mark}>
        {needsAttention ? (
          <Image isLocalSvg source={AlertIcon} style={styles.alert} />
        ) : (
          <PaymentMethodIcon type={method.ccType || method.paymentGateway} style={styles.logo} />
        )}
      </View>
      <View style={styles.lines}>
        <Text type="P1_SLH" color={needsAttention ? WARNING_COLOR : Colors.textColor1}>
          {paymentMethodName(method)}
        </Text>
        {remarks.map((remark) => (
          <Text
            key={remark}
            type="P2_B"
            color={needsAttention ? WARNING_COLOR : Colors.textColor3}
            style={styles.remark}
          >
            {needsAttention ? `${BULLET} ${remark}` : remark}
          </Text>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  method: { flexShrink: 1, flexDirection: 'row', gap: spacing.xs },
  /** As high as the first line: the logos have room of their own above and below. */
  mark: { width: LOGO_SIZE, height: 19, alignItems: 'center', justifyContent: 'center' },
  logo: { width: LOGO_SIZE, height: LOGO_SIZE, marginRight: 0 },
  alert: { width: 22, height: 22, flexShrink: 0, tintColor: WARNING_COLOR },
  lines: { flexShrink: 1, gap: 5 },
  remark: { textTransform: 'uppercase' },
});
