/*
 * Takes an email address and a zip code and puts the customer on the waitlist. A press of the
 * button or the keyboard's submit key goes to submit, which marks the form as submitted and hands
 * over to the form, whose onSubmit is join. join sends the values, reports the outcome and clears
 * the form only after a success.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button';
import { Input } from '@/components/Input';
import { Text } from '@/components/Text';
import { useOutcomeToast } from '@/components/Toast';
import { useForm, useInputProps, useValidator } from '@/components/form';
import { testIds } from '@/components/testIds';
import { spacing } from '@/components/tokens';
import { addToNewTressaryWaitlist } from '@/data/requests/salon';
import { useAction } from '@/data/store/useAction';
import { strings } from '@/text/strings';
import type { Constraints } from '@/text/validation';
import { ZIP_CODE_PATTERN } from '@/text/validation';

/**
 * Gives the form its starting values and also its type, so a new field needs a constraint and an
 * input as well.
 */
const EMPTY = { email: '', zipCode: '' };
type Values = typeof EMPTY;

const CONSTRAINTS: Constraints<Values> = {
  email: { presence: true, email: true },
  zipCode: { presence: true, format: { pattern: ZIP_CODE_PATTERN } },
};

const texts = strings.EXPLORE_TRESSARYS_SCREEN.waitlist;
const ids = testIds.EXPLORE_TRESSARYS_SCREEN;

/** For customers who have no salon near them yet. */
export function WaitlistForm() {
  const { run, isRunning } = useAction(addToNewTressaryWaitlist);
  const report = useOutcomeToast();
  // True from the first try until a success. Meanwhile both fields count as touched, even one the
  // customer never entered.
  const [wasSubmitted, setSubmitted] = useState(false);

  const join = async ({ email, zipCode }: Values) => {
    // After a failure the typed values stay, ready for another try.
    if (!report(await run({ email, zip: zipCode }), texts.success)) return;
    // Goes together with the reset of the form: left true, it would make the emptied fields count
    // as touched at once.
    setSubmitted(false);
    // form is declared further down, which works because join runs only after the render has set
    // it.
    form.reinitialize();
  };
  const form = useForm({
    initialValues: EMPTY,
    validator: useValidator(CONSTRAINTS),
    validateOnChange: true,
    validateOnBlur: true,
    onSubmit: join,
  });
  const inputProps = useInputProps(form);

  // Must not be called above submit, which it reads at once; the calls in the returned elements
  // come late enough.
  const field = (name: keyof Values) => {
    // Takes value, touched and onChangeText out to adapt or compare them; the rest reaches the
    // input unchanged.
    const { value, touched, onChangeText, ...rest } = inputProps(name);
    return {
      ...rest,
      value,
      touched: touched || wasSubmitted,
      // An input also reports its value as it appears, which must not disable the button of the empty form.
      onChangeText: (text: string) => {
        if (text !== value) onChangeText(text);
      },
      onSubmitEditing: submit,
    };
  };
  const submit = () => {
    setSubmitted(true);
    form.handleSubmit();
  };

  return (
    <View style={styles.form}>
      <Text type="P1_B" role="heading">
        {texts.title}
      </Text>
      <Text style={styles.description}>{texts.description}</Text>
      <Input
        {...field('email')}
        label={texts.email}
        keyboardType="email-address"
        autoCapitalize="none"
        autoComplete="email"
        testID={ids.emailInput}
      />
      <Input {...field('zipCode')} label={texts.zip} autoComplete="postal-code" testID={ids.zipCodeInput} />
      <Button
        large
        title={isRunning ? strings.COMMON.loading : texts.submit}
        disabled={form.formHasErrors || isRunning}
        testID="explore-tressarys-submit-button"
        onPress={submit}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: spacing['2xs'], padding: spacing.lg, paddingTop: spacing['2xl'] },
  description: { marginBottom: spacing['2xs'] },
});
