/*
 * Puts together the cost summary of a purchase or salon visit from amounts the owner has already
 * worked out. Gift card, service, items and credits come first, then promotions, then tips,
 * rewards, shipping, taxes and the total. Most lines go through `PaymentDetailsRow`, while
 * promotions and rewards have their own components, whose callbacks pass straight through to the
 * owner. The amounts are never added up here, so changing a row does not change the total.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/Card';
import { Text } from '@/components/Text';
import { testIds } from '@/components/testIds';
import { AppColors, Colors, spacing } from '@/components/tokens';
import { useBookingFlow } from '@/data/booking/useBookingFlow';
import { getFullServiceName } from '@/data/selectors/appointmentPredicates';
import { strings } from '@/text/strings';

import { PaymentDetailsCredits } from './PaymentDetailsCredits';
import type { PaymentDetailsPromoProps } from './PaymentDetailsPromo';
import { PaymentDetailsPromo } from './PaymentDetailsPromo';
import type { PaymentDetailsRowProps } from './PaymentDetailsRow';
import { PaymentDetailsRow } from './PaymentDetailsRow';
import { hasFreeShipping } from './promotions';

const texts = strings.PAYMENT_DETAILS;

/**
 * Makes every named amount optional and nullable: `Amounts<'tip'>` is `{ tip?: number | null }`.
 */
type Amounts<Name extends string> = { [Key in Name]?: number | null };

/** Bags, orders and salon visits each name some of these. */
type Totals = Amounts<
  | 'subtotal'
  | 'displaySubtotal'
  | 'discount'
  | 'total'
  | 'grandTotal'
  | 'serviceTotal'
  | 'tip'
  | 'tip_amount'
  | 'shipping'
  | 'estimatedTax'
  | 'tax'
  | 'credits'
  | 'creditsBalance'
> & { useCredits?: boolean | null };

type Item = Pick<PaymentDetailsRowProps, 'description' | 'price' | 'quantity' | 'previousPrice'> & {
  /**
   * Used only for the list key, together with the position, so missing or repeated ids still give
   * distinct keys.
   */
  id?: number | string;
};

/**
 * `appliedPromos` tells null from undefined. Undefined becomes an empty list, which still shows
 * the heading and the field while editing is allowed; null hides the whole promotions block. With
 * `noEditable` an empty list hides it too.
 */
type PaymentDetailsSectionProps = Pick<
  PaymentDetailsPromoProps,
  'appliedPromos' | 'promoErrors' | 'onSubmitPromo' | 'onDeletePromo' | 'noEditable'
> & {
  totals: Totals;
  title?: string;
  items?: readonly Item[] | null;
  /**
   * Its price is used only when `totals.serviceTotal` is missing or 0.
   */
  service?: { name?: string | null; displayName?: string | null; price?: number | null } | null;
  /**
   * Joined with the service into one description, as in "Roots + Gloss"; the add-ons get no rows
   * of their own.
   */
  addOnTreatments?: Parameters<typeof getFullServiceName>[1];
  /**
   * Listed under the total, so they disappear along with it.
   */
  paymentMethods?: PaymentDetailsRowProps['paymentMethods'];
  /**
   * `amount` is given as a positive number and negated for display: 20 is shown as 20 off. A gift
   * card also adds a note at the very end.
   */
  paymentDetails?: { giftCard?: { display: string; amount: number; unused?: number } | null } | null;
  /**
   * Changes the wording of the tax and total rows, not their amounts.
   */
  isEstimated?: boolean;
  /**
   * Hides the shipping row only. The shipping amount still tells the promotions what a
   * free-shipping offer without an amount is worth.
   */
  showShipping?: boolean;
  /** Without it the rewards card is read-only. */
  setCredits?: (useCredits: boolean) => void;
  /** Unless the balance is applied. */
  hideCreditsCard?: boolean;
  /** Despite its name, true shows the total. */
  noTotal?: boolean;
  /**
   * The note stays away all the same while the booking flow has `isPvProPlusMembershipOptIn` set.
   */
  showNoChargeText?: boolean;
  testID?: string;
  style?: StyleProp<ViewStyle>;
};

/** What a purchase or a salon visit costs. It sends nothing itself. */
export function PaymentDetailsSection({
  totals,
  title = texts.title,
  items,
  service,
  addOnTreatments,
  appliedPromos = [],
  paymentMethods,
  paymentDetails,
  isEstimated = false,
  showShipping = true,
  setCredits,
  hideCreditsCard = false,
  noTotal = true,
  showNoChargeText = false,
  testID = testIds.PAYMENT_DETAILS,
  style,
  ...promoProps
}: PaymentDetailsSectionProps) {
  const isJoiningProPlus = useBookingFlow((flow) => flow.isPvProPlusMembershipOptIn);
  // Applied credits bring up the rewards card even with `hideCreditsCard` or without a balance, so
  // that they can be removed when `setCredits` is given. The `credits` row prints its amount with
  // the sign it arrives with, unlike the gift card's.
  const { credits, creditsBalance, useCredits: areCreditsApplied, shipping } = totals;
  // Needed only to strike through the price before savings. `||` also passes over a 0, so a
  // `subtotal` of 0 gives way to `displaySubtotal`.
  const subtotal = totals.subtotal || totals.displaySubtotal || 0;
  // A `total` of 0 gives way to `grandTotal` if there is one and otherwise stays 0, which reads as
  // free. With neither known the result is not a number, and the total must not be shown as free.
  // That is also why the strike-through compares with Infinity: 25 is struck above a total of 0,
  // but not above 27 or an unknown one.
  const total = totals.total || (totals.grandTotal ?? totals.total);
  const giftCard = paymentDetails?.giftCard;

  // A free-shipping offer turns the shipping row to 0, and `promoAmount` takes the same worth off
  // the promotion's row, so the saving is not shown twice. With 10 off and 5.95 shipping the
  // customer sees -$4.05 and FREE. Tips and taxes may arrive under either of two names; those that
  // are 0 or missing get no row.
  return (
    <View
      testID={testID}
      role="group"
      accessibilityLabel={texts.sectionLabel}
      accessibilityHint={texts.sectionLabel}
      style={style}
    >
      <Card noShadow>
        <Text type="H2" role="heading" style={styles.title}>
          {title.toUpperCase()}
        </Text>
        {giftCard && (
          <PaymentDetailsRow
            description={giftCard.display}
            price={-giftCard.amount}
            priceStyle={styles.saving}
            unusedBalance={giftCard.unused}
          />
        )}
        {service && (
          <PaymentDetailsRow
            description={getFullServiceName(service, addOnTreatments)}
            price={totals.serviceTotal || service.price}
          />
        )}
        {items?.map(({ id, description, price, quantity, previousPrice }, index) => (
          <PaymentDetailsRow key={`${id}-${index}`} {...{ description, price, quantity, previousPrice }} />
        ))}
        {!!credits && (
          <PaymentDetailsRow description={texts.credits} price={credits} priceStyle={styles.saving} />
        )}
        {appliedPromos && (appliedPromos.length > 0 || !promoProps.noEditable) && (
          <>
            <Text type="H3" role="heading" color={Colors.textColor4} style={styles.promotions}>
              {texts.promotions.toUpperCase()}
            </Text>
            <PaymentDetailsPromo {...promoProps} appliedPromos={appliedPromos} shipping={shipping} />
          </>
        )}

        <View style={styles.totals}>
          <AmountRow description={strings.CHECKOUT.tip} price={totals.tip} />
          <AmountRow description={strings.CHECKOUT.tip} price={totals.tip_amount} />
          {(areCreditsApplied || (!!creditsBalance && !hideCreditsCard)) && (
            <PaymentDetailsCredits
              useCredits={areCreditsApplied}
              creditsBalance={creditsBalance}
              onTap={setCredits}
              isReadOnly={!setCredits}
              containerStyle={styles.rewards}
            />
          )}
          {showShipping && !!shipping && (
            <PaymentDetailsRow
              description={strings.CHECKOUT.shipping}
              price={appliedPromos?.some(hasFreeShipping) ? 0 : shipping}
            />
          )}
          <AmountRow description={texts.estimatedTax} price={totals.estimatedTax} />
          <AmountRow
            description={isEstimated ? texts.estimatedTax : strings.CHECKOUT.tax}
            price={totals.tax}
          />
          {noTotal && (
            <PaymentDetailsRow
              description={isEstimated ? texts.estimatedTotal : strings.CHECKOUT.total}
              price={total}
              priceType="H2_B"
              previousPrice={subtotal > (total ?? Infinity) ? subtotal : undefined}
              paymentMethods={paymentMethods}
            />
          )}
          {giftCard && <Note>{texts.giftCardNote}</Note>}
          {showNoChargeText && !isJoiningProPlus && <Note>{texts.noChargeNote}</Note>}
        </View>
      </Card>
    </View>
  );
}

/** Left out when there is nothing to pay. */
const AmountRow = (props: PaymentDetailsRowProps) => (props.price ? <PaymentDetailsRow {...props} /> : null);

const Note = ({ children }: { children: string }) => (
  <Text type="P2_SLH" color={Colors.textColor4}>
    {children}
  </Text>
);

const styles = StyleSheet.create({
  title: { marginBottom: spacing['2xs'] },
  saving: { color: AppColors.moneyGreen },
  promotions: { marginTop: spacing.sm, marginBottom: spacing['4xs'] },
  totals: { marginTop: spacing.sm },
  rewards: { marginBottom: spacing.sm },
});
