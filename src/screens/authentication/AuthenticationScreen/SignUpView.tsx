import { StyleSheet, View } from 'react-native';

import { svgIcons } from '@/assets/svgIcons';
import { Button } from '@/components/Button';
import { RadioButton } from '@/components/RadioButton';
import { Text } from '@/components/Text';
import { FormField, useCheckedForm } from '@/components/form';
import { testIds } from '@/components/testIds';
import { Colors, spacing } from '@/components/tokens';
import { openUrl } from '@/platform/openUrl';
import { buildSettings } from '@/platform/settings';
import { phoneFormatter } from '@/text/phoneTexts';
import { strings } from '@/text/strings';

import { LinkText } from '../LinkText';
import { BiometricsOptInSwitch } from '../biometry/BiometricsOptInSwitch';
import { CredentialFields } from '../form';

import { ViewFrame } from './ViewFrame';
import type { SignUpValues } from './useSignUpWithEmail';
import { useSignUpWithEmail } from './useSignUpWithEmail';

const texts = strings.AUTHENTICATION_SCREEN.SIGNUP_VIEW;
const ids = testIds.AUTHENTICATION_SCREEN.SIGN_UP;

const EMPTY: SignUpValues = {
  email: '',
  password: '',
  ordersOptIn: false,
  promotionsOptIn: false,
  biometricsAuthOptIn: false,
};
const SMS_OPT_INS = [
  { name: 'ordersOptIn', label: texts.transactionalSmsOptInLabel },
  { name: 'promotionsOptIn', label: texts.marketingSmsOptInLabel },
] as const;

export function SignUpView({ goToLogIn }: { goToLogIn: () => void }) {
  const { signUpWithEmail, isSignUpWithEmailLoading: isLoading } = useSignUpWithEmail();
  const { values, change, inputProps, submit } = useCheckedForm(EMPTY, signUpWithEmail);

  const changePhone = (text: string) => {
    const phone = text.replace(/\D/g, '');
    if (phone.length > 10) return;
    change('phone', phone);
    // Texts are offered with the number, and end with it.
    if (Boolean(phone) !== Boolean(values.phone))
      SMS_OPT_INS.forEach(({ name }) => change(name, Boolean(phone)));
  };

  return (
    <ViewFrame
      greeting={texts.createYourAccount}
      question={texts.haveAccount}
      answer={texts.logIn}
      onAnswer={goToLogIn}
    >
      <CredentialFields
        areNew
        email={{ ...inputProps('email'), placeholder: texts.reqEmailPlaceholder, testID: ids.email }}
        password={{
          ...inputProps('password'),
          placeholder: texts.reqPasswordPlaceholder,
          testID: ids.password,
        }}
        onSubmit={submit}
      />
      <FormField
        {...inputProps('phone')}
        icon={svgIcons.PHONE}
        placeholder={texts.phonePlaceholder}
        testID={ids.phone}
        keyboardType="phone-pad"
        autoComplete="tel-national"
        textContentType="telephoneNumber"
        value={phoneFormatter(values.phone)}
        onChangeText={changePhone}
        onSubmitEditing={submit}
      />
      <BiometricsOptInSwitch onOptInChange={(isOn) => change('biometricsAuthOptIn', isOn)} />
      {SMS_OPT_INS.map(({ name, label }) => {
        const disabled = !values.phone || isLoading;
        return (
          <RadioButton
            key={name}
            label={label}
            active={values[name]}
            disabled={disabled}
            onValueChange={(_, isActive) => change(name, isActive)}
          >
            <Text
              aria-hidden
              type="P3_SLH"
              color={disabled ? Colors.black20 : Colors.textColor1}
              style={styles.optIn}
            >
              {label}
            </Text>
          </RadioButton>
        );
      })}
      <Button
        large
        title={texts.button}
        loading={isLoading}
        testID={ids.button}
        style={styles.button}
        onPress={submit}
      />
      <View style={styles.terms}>
        <Text type="P2_SLH">{texts.termsMessage}</Text>
        <LinkText
          type="P2_SLH_B"
          text={texts.termsAndConditions}
          onPress={() => openUrl(buildSettings.TERMS_AND_CONDITIONS_URL)}
        />
      </View>
    </ViewFrame>
  );
}

const styles = StyleSheet.create({
  optIn: { flexShrink: 1 },
  button: { marginTop: spacing.xs },
  terms: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: spacing['4xs'] },
});
