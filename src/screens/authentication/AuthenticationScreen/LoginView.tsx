import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button';
import { useCheckedForm } from '@/components/form';
import { spacing } from '@/components/tokens';
import { loginWithEmail } from '@/data/requests/session';
import { useLoading } from '@/data/store/requestStatus';
import { useAnalytics } from '@/integrations/analytics';
import { BiometryCredentialsStorage } from '@/platform/biometryCredentialsStorage';
import { strings } from '@/text/strings';

import { LinkText } from '../LinkText';
import { BiometricsOptInSwitch } from '../biometry/BiometricsOptInSwitch';
import { AuthButton } from '../buttons';
import { CredentialFields } from '../form';
import { useAuthentication } from '../useAuthentication';

import { ViewFrame } from './ViewFrame';

const texts = strings.AUTHENTICATION_SCREEN.LOGIN_VIEW;

interface LoginViewProps {
  /** Of the last customer who signed in on this device. */
  savedEmail?: string | null;
  goToSignUp: () => void;
}

export function LoginView({ savedEmail, goToSignUp }: LoginViewProps) {
  const { handleForgotPasswordPress, handleOneTimeLoginPress, handleOnLogInPress } = useAuthentication();
  const { trackEvent } = useAnalytics();
  const isLoading = useLoading(loginWithEmail);
  const [isOptedIn, setOptedIn] = useState(false);
  const wasOptedIn = useRef(false);
  const attempt = useRef<'biometry' | 'form'>(undefined);

  const { inputProps, submit } = useCheckedForm(
    { email: savedEmail ?? '', password: '' },
    ({ email, password }) => {
      attempt.current = 'form';
      // The customer is signed in whether or not the device keeps the password.
      const keepPassword = () =>
        new BiometryCredentialsStorage(email).storePassword(password).catch(() => {});
      handleOnLogInPress({ email, password }, isOptedIn ? keepPassword : undefined);
    },
  );
  const submitOnce = () => !isLoading && submit();

  const followOptIn = useEffectEvent(async () => {
    if (wasOptedIn.current !== isOptedIn) trackEvent({ eventName: 'BIOMETRICS_TOGGLE' });
    wasOptedIn.current = isOptedIn;

    if (!savedEmail || !isOptedIn || attempt.current) return;
    attempt.current = 'biometry';
    const credentials = await new BiometryCredentialsStorage(savedEmail).getCredentials();
    // The form may have been quicker than the check.
    if (credentials && attempt.current === 'biometry') handleOnLogInPress(credentials);
  });
  useEffect(() => {
    followOptIn();
  }, [isOptedIn]);

  return (
    <ViewFrame
      greeting={texts.goodToSeeYou}
      question={texts.noAccount}
      answer={texts.createAccount}
      onAnswer={goToSignUp}
      moreWays={<AuthButton title={texts.oneTimeLogin} onPress={handleOneTimeLoginPress} />}
    >
      <CredentialFields
        email={{ ...inputProps('email'), placeholder: texts.emailPlaceholder }}
        password={{ ...inputProps('password'), placeholder: texts.passwordPlaceholder }}
        onSubmit={submitOnce}
      />
      <View style={styles.forgotPassword}>
        <LinkText text={texts.forgotPassword} onPress={handleForgotPasswordPress} />
      </View>
      <Button large title={texts.button} loading={isLoading} style={styles.button} onPress={submit} />
      <BiometricsOptInSwitch onOptInChange={setOptedIn} />
    </ViewFrame>
  );
}

const styles = StyleSheet.create({
  forgotPassword: { alignSelf: 'flex-end' },
  button: { marginTop: spacing.md, marginBottom: spacing['2xs'] },
});
