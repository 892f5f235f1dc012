/*
 * Collects a billing address and hands it over in the shape the payment request expects. The form
 * state holds all values under its own field names, and they are translated only on submit.
 * Leaving the zip field starts a lookup whose answer fills in city and state. While there are
 * errors or a save is running, neither the form nor its button submits.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button';
import { Input } from '@/components/Input';
import { useForm, useInputProps, useValidator } from '@/components/form';
import { testIds } from '@/components/testIds';
import { spacing } from '@/components/tokens';
import type { BillingInfo, Region } from '@/data/api/operations/payment';
import { Form } from '@/platform/Form';
import { postalConstraints, StateDropdown, useZipLookup } from '@/screens/addresses';
import { strings } from '@/text/strings';

const labels = strings.ADD_ADDRESS;
const ids = testIds.BILLING_INFO_MODAL;

/**
 * Sets the fields of the form and, through Values, their type. A field added here also needs a
 * label of the same name, and an entry in addressOf if it is to be sent.
 */
const EMPTY = { firstName: '', lastName: '', street1: '', street2: '', zipCode: '', city: '', state: '' };
type Values = typeof EMPTY;

/**
 * The only place where form names meet request names. An empty second street line is sent as
 * undefined, not as an empty string.
 */
const addressOf = (values: Values): BillingInfo['address'] => ({
  first_name: values.firstName,
  last_name: values.lastName,
  street_1: values.street1,
  street_2: values.street2 || undefined,
  city: values.city,
  post_code: values.zipCode,
  region: values.state,
  isBillingAddress: true,
});

interface BillingInfoFormProps {
  /**
   * The regions to choose from; the caller must have them loaded before it draws the form.
   */
  states: Region[];
  submitLabel: string;
  /**
   * Blocks submitting and turns the button's title into the loading text.
   */
  isSaving: boolean;
  onSubmit: (address: BillingInfo['address']) => void;
}

export function BillingInfoForm({ states, submitLabel, isSaving, onSubmit }: BillingInfoFormProps) {
  const form = useForm({
    initialValues: EMPTY,
    validator: useValidator<Values>(postalConstraints),
    validateOnChange: true,
    // The caller never sees the form's own values, only the translated address.
    onSubmit: (values) => onSubmit(addressOf(values)),
  });
  const inputProps = useInputProps(form);
  // The answer overwrites whatever city and state were entered before. Both go through the form
  // like typed input, and both fields stay open to correction afterwards.
  const zipLookup = useZipLookup(form.values.zipCode, ({ city, state }) => {
    form.handleValueChange('city', city);
    form.handleValueChange('state', state);
  });
  // Gives the text inputs their common props. Errors aren't displayed at the fields, though they
  // still count in formHasErrors and so hold back the button. Props written after the spread win,
  // which is how the zip field turns its errors on again.
  const field = (name: keyof Values) =>
    ({ ...inputProps(name), label: labels[name], autoCapitalize: 'words', displayError: false }) as const;
  // Kept in a variable because its error and onBlur are still needed where the input replaces them
  // with its own. An error from the lookup takes precedence there over the validator's.
  const zip = field('zipCode');
  // Checked both by the form's own submit and by the button, so that neither way gets round it.
  const isResting = form.formHasErrors || isSaving;

  return (
    <Form onSubmit={isResting ? undefined : form.handleSubmit}>
      <Input {...field('firstName')} autoComplete="given-name" testID={ids.firstNameInput} />
      <Input {...field('lastName')} autoComplete="family-name" testID={ids.lastNameInput} />
      <Input {...field('street1')} autoComplete="address-line1" testID={ids.street1Input} />
      <Input {...field('street2')} autoComplete="address-line2" testID={ids.street2Input} />
      <Input
        {...zip}
        displayError
        error={zipLookup.error ?? zip.error}
        maxLength={5}
        keyboardType="numeric"
        autoComplete="postal-code"
        testID={ids.zipCodeInput}
        onBlur={() => {
          // This handler replaces the one from the spread, so the form's own has to be called by
          // hand, or it would never hear that the field was left.
          zip.onBlur();
          zipLookup.lookUp();
        }}
      />
      <View style={styles.row}>
        <Input {...field('city')} halfSize testID={ids.cityInput} />
        <StateDropdown
          disableError
          states={states}
          value={form.values.state}
          testID={ids.stateInput}
          onChange={(state) => form.handleValueChange('state', state ?? '')}
        />
      </View>
      <Button
        large
        secondary
        title={isSaving ? strings.COMMON.loading : submitLabel}
        disabled={isResting}
        testID={ids.saveCardButton}
        style={styles.submit}
        onPress={form.handleSubmit}
      />
    </Form>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  submit: { marginTop: spacing['2xs'] },
});
