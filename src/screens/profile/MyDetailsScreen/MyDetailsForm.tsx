/*
 * Draws the fields for the customer's details and puts the save button into the navigation header,
 * outside the form's own view. `useCheckedForm` keeps the values and errors; `field` turns them
 * into the props that the inputs share, and the header button calls `submit`.
 */
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

import { TextButton } from '@/components/TextButton';
import { TextInput } from '@/components/TextInput';
import { useCheckedForm } from '@/components/form';
import { spacing } from '@/components/tokens';
import { useSetNavigationOptions } from '@/navigation/useSetNavigationOptions';
import { birthdayFormatter } from '@/text/dates';
import { phoneFormatter } from '@/text/phoneTexts';
import { strings } from '@/text/strings';

import type { MyDetails } from './myDetails';
import { checkDetails } from './myDetails';

const texts = strings.MY_DETAILS_FORM;
/**
 * A longer entry is refused whole, not cut: an eleventh digit leaves the ten before it as they
 * were.
 */
const PHONE_DIGITS = 10;

interface MyDetailsFormProps {
  /** What the fields start with. */
  myDetails: MyDetails;
  isLoading: boolean;
  onSubmit: (values: MyDetails) => void;
}

export function MyDetailsForm({ myDetails, isLoading, onSubmit }: MyDetailsFormProps) {
  // Goes by the birthday the form was given, not by the one in `values`. Otherwise the first digit
  // typed into an empty field would lock it.
  const isBirthdayLocked = myDetails.birthday !== '';
  const { values, change, inputProps, submit, hasErrors } = useCheckedForm(myDetails, onSubmit, (entered) =>
    checkDetails(entered, isBirthdayLocked),
  );

  // Without `useMemo` the options would be a new object on each render. `submit` has to stay among
  // the dependencies, or the header could keep calling an outdated one.
  useSetNavigationOptions(
    useMemo(
      () => ({
        headerRight: () => (
          <View style={styles.save}>
            <TextButton
              noUnderline
              text={isLoading ? strings.COMMON.saving : strings.COMMON.save}
              disabled={isLoading || hasErrors}
              onTap={submit}
            />
          </View>
        ),
      }),
      [isLoading, hasErrors, submit],
    ),
  );

  // Spread first on each input, so that the props after it win: the email is disabled for good,
  // and the phone and birthday bring their own `onTextChange`. Of several errors only the first is
  // shown.
  const field = (name: keyof MyDetails) => ({
    placeholder: texts[`${name}Placeholder`],
    text: values[name],
    errorMessage: inputProps(name).error?.[0] ?? '',
    disabled: isLoading,
    onTextChange: (text: string) => change(name, text),
  });

  // The phone is formatted only for display, whereas the birthday goes into `values` already
  // formatted.
  return (
    <View style={styles.form}>
      <TextInput {...field('firstName')} />
      <TextInput {...field('lastName')} />
      <TextInput {...field('email')} disabled />
      <TextInput
        {...field('phone')}
        inputType="number"
        text={phoneFormatter(values.phone)}
        onTextChange={(digits) => digits.length <= PHONE_DIGITS && change('phone', digits)}
      />
      <TextInput
        {...field('birthday')}
        inputType="number"
        disabled={isLoading || isBirthdayLocked}
        onTextChange={(digits) => change('birthday', birthdayFormatter(digits))}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: spacing['2xs'] },
  save: { marginRight: spacing.lg },
});
