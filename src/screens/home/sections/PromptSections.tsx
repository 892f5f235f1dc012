import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button';
import { Card } from '@/components/Card';
import { dashboardSelectors } from '@/components/ScreenSection';
import { Text } from '@/components/Text';
import { Colors, spacing } from '@/components/tokens';
import { useAnalytics } from '@/integrations/analytics';
import { go } from '@/navigation/go';
import { AUTHENTICATION_SCREEN } from '@/navigation/routes';
import { useNavigations } from '@/navigation/useNavigations';
import { strings } from '@/text/strings';

export function LoginSectionView() {
  const texts = strings.LOGIN_SECTION_VIEW;
  const { trackEvent } = useAnalytics();
  return (
    <Prompt title={texts.title} subtitle={texts.subtitle}>
      <Button
        large
        title={texts.loginButton}
        style={styles.button}
        onPress={() => {
          trackEvent({ eventName: 'LOGIN_SECTION_LOGIN_BUTTON' });
          go(AUTHENTICATION_SCREEN);
        }}
      />
      <Button
        large
        secondary
        title={texts.signUpButton}
        style={styles.button}
        onPress={() => {
          trackEvent({ eventName: 'LOGIN_SECTION_SIGN_UP_BUTTON' });
          go(AUTHENTICATION_SCREEN, { isSignUpSelected: true });
        }}
      />
    </Prompt>
  );
}

export function QuizSectionView() {
  const texts = strings.QUIZ_SECTION_VIEW;
  const ids = dashboardSelectors.QUIZ_SECTION_VIEW;
  const { trackEvent } = useAnalytics();
  const { goToQuiz } = useNavigations();
  return (
    <Prompt title={texts.title} subtitle={texts.subtitle} testID={ids.component}>
      <Button
        large
        title={texts.goToQuizButton}
        testID={ids.button}
        style={styles.button}
        onPress={() => {
          trackEvent({ eventName: 'QUIZ_SECTION_GO_TO_QUIZ_BUTTON' });
          goToQuiz();
        }}
      />
    </Prompt>
  );
}

type PromptProps = PropsWithChildren<{ title: string; subtitle: string; testID?: string }>;

const Prompt = ({ title, subtitle, testID, children }: PromptProps) => (
  <View testID={testID} style={styles.section}>
    <Card>
      <Text type="H4_KAPRA" role="heading">
        {title}
      </Text>
      <Text type="P3" color={Colors.textColor4}>
        {subtitle}
      </Text>
      <View style={styles.buttons}>{children}</View>
    </Card>
  </View>
);

const styles = StyleSheet.create({
  section: { paddingHorizontal: spacing.lg },
  buttons: { flexDirection: 'row', gap: spacing.sm, marginTop: spacing.xl },
  button: { flexGrow: 1, paddingHorizontal: spacing.xs },
});
