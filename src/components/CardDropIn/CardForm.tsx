import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button';
import { Input } from '@/components/Input';
import { Text } from '@/components/Text';
import { useForm, useInputProps } from '@/components/form';
import { Colors, DEFAULT_INPUT_SEPARATION, responsiveValue, spacing } from '@/components/tokens';
import { Form } from '@/platform/Form';
import type { DropInResult } from '@/platform/cardDropIn';
import { cardBrand, cardProblems, formatCardNumber, formatExpiration } from '@/text/cards';
import { strings } from '@/text/strings';

const texts = strings.CARD_DROP_IN;

interface CardFields {
  number?: string;
  expiration?: string;
  securityCode?: string;
}

/** The messages of every field that is wrong. */
function validator(card: CardFields) {
  const problems = Object.entries(cardProblems(card)) as [keyof CardFields, boolean][];
  return Object.fromEntries(
    problems.filter(([, isWrong]) => isWrong).map(([field]) => [field, [texts.problems[field]]]),
  );
}

interface CardFormProps {
  takesPayPal: boolean;
  onFinish: (result: DropInResult) => void;
}

export function CardForm({ takesPayPal, onFinish }: CardFormProps) {
  /** Only brand, last digits and date leave the form. */
  const finish = ({ number = '', expiration = '' }: CardFields) => {
    const brand = cardBrand(number)!;
    onFinish({ nonce: `card_${brand}_${number.slice(-4)}_${expiration.replace('/', '')}`, type: brand });
  };
  const form = useForm<CardFields>({ onSubmit: finish, validator, validateOnBlur: true });
  const [isSubmitted, setIsSubmitted] = useState(false);
  const boundProps = useInputProps(form);
  /** The first press on the button shows what is still missing, fields never touched included. */
  const inputProps = (field: keyof CardFields) => {
    const props = boundProps(field);
    return { ...props, touched: isSubmitted || props.touched };
  };
  const submit = () => {
    setIsSubmitted(true);
    form.handleSubmit();
  };

  return (
    <View style={styles.form}>
      <Form onSubmit={submit}>
        <Input
          label={texts.number}
          formatter={formatCardNumber}
          keyboardType="numeric"
          autoComplete="cc-number"
          testID="card-number"
          {...inputProps('number')}
        />
        <View style={styles.row}>
          <Input
            label={texts.expiration}
            placeholder={texts.expirationPlaceholder}
            formatter={formatExpiration}
            keyboardType="numeric"
            autoComplete="cc-exp"
            wrapperStyle={styles.date}
            testID="card-expiration"
            {...inputProps('expiration')}
          />
          <Input
            label={texts.securityCode}
            formatter={(text) => text.replace(/\D/g, '').slice(0, 4)}
            keyboardType="numeric"
            autoComplete="cc-csc"
            wrapperStyle={styles.code}
            testID="card-security-code"
            {...inputProps('securityCode')}
          />
        </View>
      </Form>
      <Button large title={texts.addCard} onPress={submit} testID="add-card" />
      {takesPayPal && (
        <>
          <Text type="P2" color={Colors.textColor3} textAlign="center">
            {texts.or}
          </Text>
          <Button
            large
            secondary
            title={texts.payPal}
            onPress={() => onFinish({ nonce: 'paypal', type: 'PayPal' })}
            testID="use-paypal"
          />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  form: { paddingHorizontal: spacing.lg, gap: spacing.sm },
  row: { flexDirection: 'row', gap: DEFAULT_INPUT_SEPARATION },
  date: { flex: 1 },
  // On the narrowest phones half is too little for its label.
  code: { flex: responsiveValue({ sm: 1.25, md: 1, lg: 1 }) },
});
