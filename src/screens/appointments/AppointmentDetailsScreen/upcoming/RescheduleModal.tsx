/*
 * Draws the warning with its title, the hours of the late window, the cancellation policy and the
 * choice to go on or not. It has no state: the parent decides when it shows and hears of the
 * choice through two callbacks.
 */
import { ScrollView, StyleSheet } from 'react-native';

import { svgIcons } from '@/assets/svgIcons';
import { Button } from '@/components/Button';
import { HeaderButton } from '@/components/Header';
import { Modal } from '@/components/Modal';
import { Text } from '@/components/Text';
import { VqMessage } from '@/components/VqMessage';
import { borderRadius, Colors, responsiveValueByHeight, spacing } from '@/components/tokens';
import { cancellationPolicy } from '@/text/appointmentTexts';
import { strings } from '@/text/strings';

import { lateWindowHours } from './manageRules';

const texts = strings.RESCHEDULE_MODAL;

interface RescheduleModalProps {
  visible: boolean;
  /**
   * Passed on to both the hours and the policy text, so the two speak of the same kind of service.
   */
  isSheerflare?: boolean;
  onClosed: () => void;
  /**
   * The dialog doesn't close itself on acceptance, so this callback has to see to it, as
   * reschedule in ManageAppointment does.
   */
  onAccept: () => void;
}

/** Warns of the fee for moving an appointment late. */
export function RescheduleModal({ visible, isSheerflare, onClosed, onAccept }: RescheduleModalProps) {
  // Shared by the cross and the lower button, so both do the same and read the same to a screen
  // reader.
  const notNow = {
    accessibilityLabel: texts.notNowAccessibilityLabel,
    accessibilityHint: texts.notNowAccessibilityHint,
    onPress: onClosed,
  };
  // Only the texts scroll, which keeps the cross and both buttons in reach however long the policy
  // is.
  return (
    <Modal label={texts.title} modalVisible={visible} onCloseModal={onClosed} containerStyle={styles.card}>
      <HeaderButton
        {...notNow}
        isLocalSvg
        image={svgIcons.CLOSE}
        imageStyle={styles.cross}
        style={styles.close}
      />
      <ScrollView contentContainerStyle={styles.content}>
        <Text type="H2_B" role="heading" textAlign="center" allowFontScaling={false}>
          {texts.title}
        </Text>
        <Text textAlign="center" allowFontScaling={false}>
          {strings.formatString(texts.body, lateWindowHours(isSheerflare))}
        </Text>
        <VqMessage text={cancellationPolicy({ isSheerflare })} />
      </ScrollView>
      <Button
        large
        title={texts.confirm}
        accessibilityLabel={texts.confirmAccessibilityLabel}
        accessibilityHint={texts.confirmAccessibilityHint}
        onPress={onAccept}
      />
      <Button {...notNow} large secondary noBorders title={texts.notNow} />
    </Modal>
  );
}

/**
 * The minimum takes over on low screens: 70% of 560 would be 392, and the card stays at 408. In
 * the content, flexGrow lets a short text sit in the middle while a long one can still scroll.
 */
const styles = StyleSheet.create({
  card: {
    height: responsiveValueByHeight({ sm: '87%', md: '70%', lg: '62%' } as const),
    minHeight: 408,
    padding: spacing.lg,
    paddingBottom: spacing['2xs'],
    borderTopLeftRadius: borderRadius.md,
    borderTopRightRadius: borderRadius.md,
    backgroundColor: Colors.uiColor1,
  },
  close: { alignSelf: 'flex-end' },
  cross: { width: 18, height: 18, tintColor: Colors.textColor1 },
  content: { flexGrow: 1, justifyContent: 'center', gap: spacing.lg, paddingBottom: spacing.lg },
});
