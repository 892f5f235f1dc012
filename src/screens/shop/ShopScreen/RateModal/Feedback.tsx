/*
 * Takes the customer's words and sends them with the app version and the device's model and brand.
 * The outcome of the request decides what is drawn: success replaces the form with thanks and a
 * button to close, while a failure keeps the form and its text and puts the error on the field.
 * The cross in the header closes it in either state.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button';
import { Input } from '@/components/Input';
import { CornerCross } from '@/components/ModalCard';
import { Text } from '@/components/Text';
import { Colors, containerStyles, spacing } from '@/components/tokens';
import { sendReview } from '@/data/requests/session';
import { useAction } from '@/data/store/useAction';
import { APP_VERSION } from '@/platform/device';
import { DEVICE_BRAND, DEVICE_MODEL } from '@/platform/deviceModel';
import { strings } from '@/text/strings';

const texts = strings.FEEDBACK_MODAL;

/** What a customer who doesn't love the app would change. */
export function Feedback({ onClose }: { onClose: () => void }) {
  // Undefined means nothing was typed yet, which differs from a text that was emptied. An initial
  // '' leaves it undefined; typing 'a' and deleting it gives 'a' and then ''.
  const [feedback, setFeedback] = useState<string>();
  // While a request runs, the button is disabled and says so, which keeps a second tap from
  // sending the same text again. The outcome is absent before the first send, so the form shows
  // first.
  const { run, isRunning, outcome } = useAction(sendReview);
  // The text goes out as it stands, undefined included; nothing is checked here, and an error from
  // the request appears on the field.
  const send = () =>
    run({ feedback, appVersion: APP_VERSION, model: DEVICE_MODEL, os: DEVICE_BRAND, type: 'app' });

  return (
    <>
      <View style={styles.header}>
        <CornerCross side="left" onPress={onClose} />
        <Text type="H2" role="heading" style={styles.title}>
          {texts.title}
        </Text>
      </View>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        {outcome?.status === 'SUCCESS' ? (
          <>
            <Text type="P1_B" textAlign="center" style={styles.thanks}>
              {texts.thankYou}
            </Text>
            <Button large title={texts.continue} onPress={onClose} />
          </>
        ) : (
          <>
            <View>
              <Text type="P1_B">{texts.firstDescription}</Text>
              <Text type="P3">{texts.secondDescription}</Text>
            </View>
            <Input
              multiline
              blurOnSubmit={false}
              value={feedback}
              accessibilityLabel={texts.firstDescription}
              touched
              error={outcome?.error}
              // The field reports its empty text as it appears: that is no typing.
              onChangeText={(text) =>
                setFeedback((typed) => (text || typed !== undefined ? text : undefined))
              }
              style={styles.field}
            />
            <Button
              large
              title={isRunning ? strings.COMMON.sending : texts.send}
              disabled={isRunning}
              onPress={send}
            />
          </>
        )}
      </ScrollView>
    </>
  );
}

/**
 * The field has a fixed height, and textAlignVertical starts its text at the top on Android, where
 * a multiline input would centre it.
 */
const styles = StyleSheet.create({
  header: {
    ...containerStyles.centerContainer,
    // The title is level with the cross.
    height: 68,
    borderBottomWidth: 2,
    borderColor: Colors.uiColor4,
  },
  title: { textTransform: 'uppercase' },
  content: { padding: spacing['2xl'], gap: spacing.lg },
  thanks: { marginVertical: spacing['4xl'] },
  field: { height: 150, paddingTop: spacing.sm, textAlignVertical: 'top' },
});
