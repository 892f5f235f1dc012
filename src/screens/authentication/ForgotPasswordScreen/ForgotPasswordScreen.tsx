import { StyleSheet } from 'react-native';

import { Button } from '@/components/Button';
import { Scaffold } from '@/components/Screen';
import { Text } from '@/components/Text';
import { testIds } from '@/components/testIds';
import { spacing } from '@/components/tokens';
import { forgotPassword } from '@/data/requests/session';
import { goBack } from '@/navigation/go';
import { useSetNavigationOptions } from '@/navigation/useSetNavigationOptions';
import { strings } from '@/text/strings';

import { AuthButton } from '../buttons';
import { mailHeader } from '../mailHeader';
import { useMailRequest } from '../useMailRequest';

import { ForgotPasswordForm } from './ForgotPasswordForm';

const texts = strings.FORGOT_PASSWORD;
const ids = testIds.FORGOT_PASSWORD_SCREEN;
const HEADER = mailHeader(texts.title, texts.return);

export function ForgotPasswordScreen() {
  const { isSending, sentTo, send } = useMailRequest(forgotPassword);
  useSetNavigationOptions(HEADER);

  return (
    <Scaffold noHorizontalPadding={false} withSafeArea={{ bottom: true }} style={styles.screen}>
      {sentTo ? (
        <>
          <Text textAlign="center" testID={ids.emailSent}>
            {strings.formatString(texts.emailSent, '')}
          </Text>
          <Text type="P1_B" textAlign="center" style={styles.email}>
            {sentTo}
          </Text>
          <Button large secondary title={texts.login} testID={ids.loginButton} onPress={goBack} />
        </>
      ) : (
        <>
          <ForgotPasswordForm isSending={isSending} onSubmit={({ email }) => send(email)} />
          <AuthButton title={texts.rememberedPassword} testID={ids.loginButton} onPress={goBack} />
        </>
      )}
    </Scaffold>
  );
}

const styles = StyleSheet.create({
  screen: { paddingTop: spacing['2xl'], gap: spacing.xs },
  email: { marginBottom: spacing['2xl'] },
});
