import type { PropsWithChildren, ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { Colors, spacing } from '@/components/tokens';
import { Form } from '@/platform/Form';
import { strings } from '@/text/strings';

import { LinkText } from '../LinkText';
import { OrSeparator } from '../OrSeparator';
import { AppleAuthButton, AuthButton, GoogleAuthButton } from '../buttons';
import { useAuthentication } from '../useAuthentication';

type ViewFrameProps = PropsWithChildren<{
  greeting: string;
  /** Ways to sign in that only this view offers. */
  moreWays?: ReactNode;
  question: string;
  /** Leads to the other view. */
  answer: string;
  onAnswer: () => void;
}>;

/** What logging in and signing up have in common, around the form of either. */
export function ViewFrame({ greeting, moreWays, question, answer, onAnswer, children }: ViewFrameProps) {
  const { handleContinueAsGuestPress } = useAuthentication();
  return (
    <ScrollView
      automaticallyAdjustKeyboardInsets
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.content}
    >
      <Text type="H2_KAPRA" role="heading" textAlign="center" color={Colors.brandColor1}>
        {strings.AUTHENTICATION_SCREEN.helloBeautiful}
      </Text>
      <Text textAlign="center" style={styles.greeting}>
        {greeting}
      </Text>
      <View style={styles.column}>
        <Form>{children}</Form>
        <OrSeparator />
        {moreWays}
        <GoogleAuthButton />
        <AppleAuthButton />
        <OrSeparator />
        <AuthButton
          title={strings.AUTHENTICATION_SCREEN.LOGIN_VIEW.continueAsAGuest}
          onPress={handleContinueAsGuestPress}
        />
        <View style={styles.footer}>
          <Text type="P3">{question}</Text>
          <LinkText text={answer} onPress={onAnswer} />
        </View>
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: spacing.lg, paddingBottom: spacing['2xl'] },
  greeting: { marginBottom: spacing.xl },
  column: { gap: spacing.xs },
  footer: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    columnGap: spacing['4xs'],
    marginTop: spacing.xs,
  },
});
