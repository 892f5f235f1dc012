/*
 * Draws what is known about one payment method as a column of titled blocks: the name on a card,
 * the method itself, its expiry and the subscriptions it pays for. MethodFacts keeps no state and
 * decides from the record alone which blocks appear. Each block passes through Fact, which puts a
 * heading above its content and a rule below it.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { PaymentMethodText } from '@/components/PaymentMethodText';
import { Text } from '@/components/Text';
import { Colors, spacing } from '@/components/tokens';
import type { PaymentProfileRecord } from '@/data/records/payment';
import { mainItemOf } from '@/data/selectors/paymentPredicates';
import { PAYMENT_GATEWAYS } from '@/text/paymentConstants';
import { chargeSchedule, recurringPayments } from '@/text/paymentTexts';
import { strings } from '@/text/strings';

const texts = strings.PAYMENT_METHODS_SCREEN.DETAILS;

export function MethodFacts({ method }: { method: PaymentProfileRecord }) {
  // A record without subs counts as paying for nothing, so the last block drops out. The default
  // covers undefined only, not null.
  const { paymentGateway, address, displayGoodThru, subs = [] } = method;
  // Defined by exclusion: a gateway other than these two gets the card titles and may show a name.
  const isCard = paymentGateway !== PAYMENT_GATEWAYS.paypal && paymentGateway !== PAYMENT_GATEWAYS.amazon;
  // Missing parts leave no stray space: Nia without a last name gives "Nia", and with neither part
  // the result is empty, which hides the whole block.
  const nameOnCard = [address?.first_name, address?.last_name].filter(Boolean).join(' ');

  return (
    <>
      {isCard && nameOnCard !== '' && (
        <Fact title={texts.nameOnCard}>
          <Text type="P1_SLH">{nameOnCard}</Text>
        </Fact>
      )}
      <Fact title={isCard ? texts.cardNumber : texts.accountType}>
        <PaymentMethodText method={method} />
      </Fact>
      {!!displayGoodThru && (
        <Fact title={texts.expirationDate}>
          <Text type="P1_SLH">{displayGoodThru}</Text>
        </Fact>
      )}
      {subs.length > 0 && (
        <Fact title={`${texts.usedOn} ${recurringPayments(subs.length)}`}>
          {subs.map((subscription) => (
            <View key={subscription.id} style={styles.subscription}>
              <View style={styles.dot} />
              <View style={styles.lines}>
                <Text>{mainItemOf(subscription)?.product_name}</Text>
                <Text type="P2_B" color={Colors.textColor3}>
                  {chargeSchedule(subscription)}
                </Text>
              </View>
            </View>
          ))}
        </Fact>
      )}
    </>
  );
}

const Fact = ({ title, children }: PropsWithChildren<{ title: string }>) => (
  <View style={styles.fact}>
    <Text type="H3" role="heading">
      {title}
    </Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  fact: { gap: spacing.xs, paddingVertical: spacing.lg, borderBottomWidth: 1, borderColor: Colors.uiColor5 },
  subscription: { flexDirection: 'row', gap: spacing.xs, marginBottom: spacing['4xs'] },
  dot: { width: 4, height: 4, marginTop: spacing.xs, borderRadius: 2, backgroundColor: Colors.textColor2 },
  lines: { flex: 1, gap: spacing['4xs'] },
});
