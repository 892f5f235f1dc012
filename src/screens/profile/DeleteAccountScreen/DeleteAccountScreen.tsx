/*
 * Explains what deleting the account means and sends the request once the customer has confirmed
 * it. The delete button only opens the modal; the modal's confirm button starts `requestDeletion`,
 * which closes the modal, runs the request and moves on to the completion screen if it succeeded.
 * While the request runs, a loader takes the place of the whole screen.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button';
import { Link } from '@/components/Link';
import { Loader } from '@/components/Loader';
import { Screen } from '@/components/Screen';
import { Text } from '@/components/Text';
import { useOutcomeToast } from '@/components/Toast';
import { Colors, spacing } from '@/components/tokens';
import { deleteUserAccount } from '@/data/requests/session';
import { useAction } from '@/data/store/useAction';
import { useAnalytics } from '@/integrations/analytics';
import { go, goInstead } from '@/navigation/go';
import type { ScreenProps } from '@/navigation/parameters';
import { DELETE_ACCOUNT_COMPLETION_SCREEN, DELETE_ACCOUNT_SCREEN } from '@/navigation/routes';
import { useLeave } from '@/navigation/useLeave';
import { buildSettings } from '@/platform/settings';
import { strings } from '@/text/strings';

import { DeleteConfirmationModal, WayBack } from './DeleteConfirmationModal';

const texts = strings.DELETE_ACCOUNT_SCREEN;

export function DeleteAccountScreen({ navigation }: ScreenProps<typeof DELETE_ACCOUNT_SCREEN>) {
  // The modal is mounted only while this is true, so setting it to false is what closes it.
  const [showModal, setShowModal] = useState(false);
  const { run, isRunning } = useAction(deleteUserAccount);
  const { trackEvent } = useAnalytics();
  const leave = useLeave();
  const report = useOutcomeToast();

  // Whether the screen has focus is asked after the request, so the choice between `goInstead` and
  // `go` follows where the customer is when the answer arrives, not where she was when she
  // confirmed.
  async function requestDeletion() {
    // This state outlives the loader. Left true, it would bring the modal back on top of the
    // screen after a failed request.
    setShowModal(false);
    // Recorded before the outcome is known, so requests that fail are counted too.
    trackEvent({ eventName: 'DELETE_ACCOUNT_REQUESTED' });
    // Also who went back meanwhile has to learn that her account will go.
    if (report(await run())) (navigation.isFocused() ? goInstead : go)(DELETE_ACCOUNT_COMPLETION_SCREEN);
  }

  // Has to stay below the hooks, which React needs in the same order on each render. With the
  // buttons gone, no second request can be started from here while the first one runs.
  if (isRunning) return <Loader fullScreen />;
  return (
    <Screen screenId={DELETE_ACCOUNT_SCREEN}>
      <ScrollView contentContainerStyle={styles.content}>
        <Text type="H2" role="heading" style={styles.title}>
          {texts.title}
        </Text>
        <Text style={styles.message}>{texts.message}</Text>
        <Text style={styles.message}>
          {strings.formatString(
            texts.deleteOnWebsite,
            <Link
              key="website"
              text={buildSettings.WEB_URL}
              url={buildSettings.DELETE_ACCOUNT_URL}
              style={[styles.message, styles.link]}
            />,
          )}
        </Text>
      </ScrollView>
      <View style={styles.buttons}>
        <Button
          large
          secondary
          title={texts.deleteMyAccountBtn}
          accessibilityLabel={texts.deleteMyAccountBtnLabel}
          accessibilityHint={texts.deleteMyAccountBtnAccessibilityHint}
          onPress={() => setShowModal(true)}
        />
        <WayBack onPress={leave} />
      </View>
      {showModal && (
        <DeleteConfirmationModal onConfirm={requestDeletion} onClose={() => setShowModal(false)} />
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { padding: spacing.lg, paddingBottom: spacing['2xl'] },
  title: { marginVertical: spacing.sm },
  message: { fontSize: 15, lineHeight: 20 },
  link: { textDecorationLine: 'underline' },
  buttons: {
    marginHorizontal: spacing.lg,
    paddingTop: spacing.xl,
    paddingBottom: spacing['2xs'],
    borderTopWidth: 1,
    borderColor: Colors.uiColor5,
  },
});
