/*
 * Tells the customer about the deletion of her account and offers a single button, which leads to
 * the profile screen and logs her out. The screen keeps no state and sends no deletion request
 * itself.
 */
import { StyleSheet } from 'react-native';

import { Button } from '@/components/Button';
import { Screen } from '@/components/Screen';
import { Text } from '@/components/Text';
import { spacing } from '@/components/tokens';
import { logout } from '@/data/requests/session';
import { useAppDispatch } from '@/data/store/hooks';
import { startAfresh } from '@/navigation/go';
import { DELETE_ACCOUNT_COMPLETION_SCREEN, PROFILE_SCREEN } from '@/navigation/routes';
import { strings } from '@/text/strings';

const texts = strings.DELETE_ACCOUNT_COMPLETION_SCREEN;

export function DeleteAccountCompletionScreen() {
  const dispatch = useAppDispatch();

  function logOut() {
    // The navigation comes before the logout. The other way round, the app could react to the
    // ended session while this screen is still the current one.
    startAfresh(PROFILE_SCREEN);
    dispatch(logout());
  }

  return (
    <Screen screenId={DELETE_ACCOUNT_COMPLETION_SCREEN} style={styles.screen}>
      <Text type="H2" role="heading" style={styles.title}>
        {texts.title}
      </Text>
      <Text style={styles.message}>{texts.message}</Text>
      <Button
        large
        title={texts.logOut}
        accessibilityLabel={texts.logOutLabel}
        accessibilityHint={texts.logOutAccessibilityHint}
        onPress={logOut}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  screen: { padding: spacing.lg },
  title: { marginVertical: spacing.sm },
  message: { fontSize: 15, lineHeight: 20, marginBottom: spacing['9xl'] },
});
