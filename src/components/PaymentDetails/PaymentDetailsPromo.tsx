/*
 * Lists the promotions in force and lets the customer enter another code or remove one. The typed
 * code lives in a small form, while the promotions and errors come from the owner through props.
 * Submitting or removing only calls back, and the list changes when the owner passes new
 * promotions. Amounts and error texts are worked out by the helpers in `promotions`.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button';
import { Input } from '@/components/Input';
import { Text } from '@/components/Text';
import { useForm, useInputProps } from '@/components/form';
import { testIds } from '@/components/testIds';
import { AppColors, Colors, spacing } from '@/components/tokens';
import { formatPrice } from '@/text/prices';
import { strings } from '@/text/strings';

import type { PromoError, ShownPromo } from './promotions';
import { promoAmount, promoErrorText } from './promotions';

const texts = strings.PAYMENT_DETAILS;

export interface PaymentDetailsPromoProps {
  appliedPromos?: readonly ShownPromo[] | null;
  /** Gets the codes in force followed by the new one, and the new one alone. */
  onSubmitPromo?: (codes: string[], code: string) => void;
  /**
   * Gets the promotion's id, not its code. It is reached only from rows whose promotion has a
   * truthy `can_remove`.
   */
  onDeletePromo?: (promoId: number) => void;
  /**
   * Hides both the field and the remove buttons, whatever `showInput` and `can_remove` say.
   */
  noEditable?: boolean;
  /** Only the first is shown. */
  promoErrors?: readonly PromoError[] | null;
  /** What a free-shipping offer without an amount is worth. */
  shipping?: number | null;
  autoFocus?: boolean;
  showInput?: boolean;
  blurOnSubmit?: boolean;
  /**
   * Hides the rows only. The codes in force are still handed over with a new one.
   */
  showAppliedPromos?: boolean;
}

/** The promotions in force, and the field for one more. */
export function PaymentDetailsPromo({
  appliedPromos,
  onSubmitPromo,
  onDeletePromo,
  noEditable = false,
  promoErrors,
  shipping,
  autoFocus = false,
  showInput = true,
  blurOnSubmit = true,
  showAppliedPromos = true,
}: PaymentDetailsPromoProps) {
  const promos = appliedPromos ?? [];
  const form = useForm({
    initialValues: { promo: '' },
    // Both the keyboard's send key and the button end up here. The button is disabled while the
    // field is empty, but the key can still submit, hence the check for an empty code.
    onSubmit: ({ promo }) => {
      // `flatMap` drops promotions whose code is null or empty, since an empty array adds nothing.
      // With OLD and a promotion without a code in force, typing NEW hands over ['OLD', 'NEW'] and
      // 'NEW'.
      if (promo) onSubmitPromo?.([...promos.flatMap(({ code }) => code || []), promo], promo);
    },
  });
  const inputProps = useInputProps(form, autoFocus);
  // `touched` follows this error and not the form's own state, because the error comes from the
  // owner. Its own message wins over the text known for its code.
  const error = promoErrors?.[0];

  return (
    <>
      {showAppliedPromos &&
        promos.map((promo) => (
          <AppliedPromoRow
            key={`${promo.id}-${promo.code}`}
            promo={promo}
            amount={promoAmount(promo, shipping ?? 0)}
            onRemove={!noEditable && promo.can_remove ? () => onDeletePromo?.(promo.id) : undefined}
          />
        ))}
      {showInput && !noEditable && (
        <View style={styles.field}>
          <Input
            {...inputProps('promo')}
            label={texts.enterPromoCode}
            testID={testIds.PAYMENT_METHODS_SCREEN.promoCodeInput}
            autoCapitalize="characters"
            autoCorrect={false}
            returnKeyType="send"
            enablesReturnKeyAutomatically
            blurOnSubmit={blurOnSubmit}
            onSubmitEditing={form.handleSubmit}
            error={promoErrorText(error)}
            touched={Boolean(error)}
            style={styles.input}
          />
          <Button
            secondary
            title={texts.applyPromoCode}
            testID={testIds.PAYMENT_METHODS_SCREEN.applyPromoButton}
            disabled={!form.values.promo}
            onPress={form.handleSubmit}
            style={styles.apply}
          />
        </View>
      )}
    </>
  );
}

interface AppliedPromoRowProps {
  promo: ShownPromo;
  /**
   * Zero or more, as `promoAmount` never goes below zero. The row shows it negated, and at zero
   * shows no price, as when a promotion gives nothing but free shipping.
   */
  amount: number;
  /**
   * Left out where the promotion can't be removed, which also leaves out the button.
   */
  onRemove?: () => void;
}

function AppliedPromoRow({ promo: { code, displayName }, amount, onRemove }: AppliedPromoRowProps) {
  // Empty parts are filtered out before joining, so a promotion without a code reads "Offer" and
  // not " - Offer".
  const label = strings.formatString(
    texts.promoLabel,
    [code, displayName].filter(Boolean).join(' - '),
    amount,
  );
  // The remove button sits beside the `accessible` group, not in it. Such a group is one element
  // to a screen reader, and a button inside could not be reached by itself.
  return (
    <View style={styles.promo}>
      <View accessible role="group" accessibilityLabel={label} accessibilityHint={label} style={styles.facts}>
        <View style={styles.names}>
          {!!code && <Text type="P3_B_SLH">{code.toUpperCase()}</Text>}
          <Text type="P3_SLH" color={Colors.textColor4}>
            {displayName}
          </Text>
        </View>
        {amount > 0 && <Text color={AppColors.moneyGreen}>{formatPrice(-amount)}</Text>}
      </View>
      {onRemove && (
        <Button
          secondary
          title={strings.COMMON.remove}
          accessibilityHint={strings.REMOVE_PROMO_CODE_HINT}
          onPress={onRemove}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  promo: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm, paddingVertical: spacing['4xs'] },
  facts: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: spacing['2xs'] },
  names: { flex: 1 },
  field: { marginTop: spacing['2xs'] },
  input: { paddingRight: 72 },
  // Held by its top, it stays beside the field when an error appears below.
  apply: { position: 'absolute', top: 2, right: spacing.sm },
});
