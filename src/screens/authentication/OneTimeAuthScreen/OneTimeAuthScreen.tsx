import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button';
import { Scaffold } from '@/components/Screen';
import { Text } from '@/components/Text';
import { useCheckedForm } from '@/components/form';
import { testIds } from '@/components/testIds';
import { spacing } from '@/components/tokens';
import { oneTimeLogInLink } from '@/data/requests/session';
import { useAnalytics } from '@/integrations/analytics';
import { goBack } from '@/navigation/go';
import { useSetNavigationOptions } from '@/navigation/useSetNavigationOptions';
import { Form } from '@/platform/Form';
import { strings } from '@/text/strings';

import { useAutoLoginWithBiometrics } from '../biometry/useBiometry';
import { EmailField } from '../form';
import { mailHeader } from '../mailHeader';
import { useMailRequest } from '../useMailRequest';

const texts = strings.ONE_TIME_AUTHENTICATION;
const ids = testIds.ONE_TIME_AUTHENTICATION_SCREEN;
const HEADER = mailHeader(texts.title, texts.return);

export function OneTimeAuthScreen() {
  const { lastSuccessfulEmail } = useAutoLoginWithBiometrics();
  const { trackEvent } = useAnalytics();
  const { isSending, sentTo, send } = useMailRequest(oneTimeLogInLink);
  const { inputProps, submit } = useCheckedForm({ email: lastSuccessfulEmail ?? '' }, ({ email }) => {
    trackEvent({ eventName: 'MAGIC_LINK_REQUEST' });
    send(email);
  });
  useSetNavigationOptions(HEADER);

  return (
    <Scaffold noHorizontalPadding={false} withSafeArea={{ bottom: true }} style={styles.screen}>
      {sentTo ? (
        <View style={styles.sent}>
          <Text textAlign="center">{texts.emailSent}</Text>
          <Text type="P1_B" textAlign="center">
            {sentTo}
          </Text>
          <Text textAlign="center">{texts.instructions}</Text>
        </View>
      ) : (
        <Form>
          <EmailField
            {...inputProps('email')}
            placeholder={strings.AUTHENTICATION_SCREEN.LOGIN_VIEW.emailPlaceholder}
            testID={ids.emailInput}
            onSubmitEditing={() => !isSending && submit()}
          />
          <Button
            large
            title={texts.getLink}
            loading={isSending}
            testID={ids.submitButton}
            style={styles.button}
            onPress={submit}
          />
        </Form>
      )}
      <Button large inverseStyle noBorders title={texts.login} testID={ids.loginButton} onPress={goBack} />
    </Scaffold>
  );
}

const styles = StyleSheet.create({
  screen: { paddingTop: spacing['2xl'] },
  sent: { gap: spacing.xs },
  button: { marginTop: spacing['2xl'] },
});
