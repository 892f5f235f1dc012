/*
 * Leads through up to three steps in one modal: hidden, the question, and the feedback form for
 * those who don't love the app. The steps just move forward, and no step hides the modal again, so
 * the parent has to stop rendering it when onClose is called.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import thankYou from '@/assets/images/thankYou.webp';
import { Button } from '@/components/Button';
import { Image } from '@/components/Image';
import { Modal } from '@/components/Modal';
import { CornerCross } from '@/components/ModalCard';
import { Text } from '@/components/Text';
import { borderRadius, Colors, spacing } from '@/components/tokens';
import { askForStoreReview } from '@/platform/storeReview';
import { strings } from '@/text/strings';

import { Feedback } from './Feedback';

const texts = strings.RATE_MODAL;
/** She sees the shop first. */
const DELAY_MS = 1000;

/** Asks after a purchase how the customer likes the app. Only its own controls close it. */
export function RateModal({ onClose }: { onClose: () => void }) {
  const [step, setStep] = useState<'waiting' | 'asking' | 'feedback'>('waiting');
  // Runs once for each mount. The cleanup stops the timer if the parent removes the modal within
  // the first second, so no step is set afterwards.
  useEffect(() => {
    const timer = setTimeout(() => setStep('asking'), DELAY_MS);
    return () => clearTimeout(timer);
  }, []);

  // Closing comes first, so the parent is told to remove the modal before the store review is
  // requested.
  const rateInStore = () => {
    onClose();
    askForStoreReview();
  };

  return (
    <Modal
      label={texts.title}
      modalVisible={step !== 'waiting'}
      containerStyle={[styles.card, step === 'feedback' && styles.tall]}
    >
      {step === 'feedback' ? (
        <Feedback onClose={onClose} />
      ) : (
        <View style={styles.question}>
          <Image source={thankYou} resizeMode="contain" style={styles.picture} />
          <Text type="H2" role="heading" textAlign="center" style={styles.title}>
            {texts.title}
          </Text>
          <Button large secondary title={texts.loveIt} onPress={rateInStore} />
          <Button large secondary title={texts.dontLoveIt} onPress={() => setStep('feedback')} />
          <CornerCross onPress={onClose} />
        </View>
      )}
    </Modal>
  );
}

/**
 * The question takes at least half the height and grows to fill it, which lets its content be
 * centred. The feedback step adds the tall style, leaving 95% for the form.
 */
const styles = StyleSheet.create({
  card: {
    minHeight: '50%',
    borderTopLeftRadius: borderRadius.lg,
    borderTopRightRadius: borderRadius.lg,
    backgroundColor: Colors.uiColor1,
  },
  tall: { height: '95%' },
  question: {
    flexGrow: 1,
    justifyContent: 'center',
    padding: spacing['2xl'],
    paddingBottom: spacing['5xl'],
    gap: spacing.xl,
  },
  picture: { width: '100%', height: 130 },
  title: { textTransform: 'uppercase' },
});
