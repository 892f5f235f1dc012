/*
 * Draws the invitation to book again as a modal sheet, and shares its booking button with the page
 * behind it. Neither component holds state: the owner decides when the sheet is visible and what a
 * press does. Cross and button each call their own callback, so the owner can tell a dismissal
 * from a booking.
 */
import { StyleSheet } from 'react-native';

import { images } from '@/assets/images';
import { Button } from '@/components/Button';
import { Image } from '@/components/Image';
import { Modal } from '@/components/Modal';
import { Text } from '@/components/Text';
import { TouchableOpacity } from '@/components/TouchableOpacity';
import { borderRadius, Colors, spacing } from '@/components/tokens';
import { strings } from '@/text/strings';

const texts = strings.THANK_YOU;

/**
 * Title and accessibility texts are fixed here so that the button reads the same wherever it
 * stands; the caller brings the press and, if wanted, a test id.
 */
export function BookNowButton(props: { onPress: () => void; testID?: string }) {
  return (
    <Button
      large
      title={texts.rebookAppointment}
      accessibilityLabel={texts.rebookAppointment}
      accessibilityHint={texts.rebookAppointmentHint}
      {...props}
    />
  );
}

/**
 * Neither callback hides the sheet by itself. The owner has to turn isVisible false in both, or
 * the sheet stays up after the press.
 */
interface RebookPromptProps {
  isVisible: boolean;
  onClose: () => void;
  onRebook: () => void;
}

/** Only its cross and its button close it. */
export function RebookPrompt({ isVisible, onClose, onRebook }: RebookPromptProps) {
  return (
    <Modal label={texts.rebookModalTitle} modalVisible={isVisible} containerStyle={styles.sheet}>
      <TouchableOpacity
        role="button"
        accessibilityLabel={strings.CLOSE}
        style={styles.close}
        onPress={onClose}
      >
        <Text style={styles.cross}>X</Text>
      </TouchableOpacity>
      <Image source={images.CALENDAR_ICON} style={styles.calendar} />
      <Text type="H4_KAPRA" role="heading" color={Colors.brandColor1} textAlign="center">
        {texts.rebookModalTitle}
      </Text>
      <Text textAlign="center">{texts.rebookText}</Text>
      <BookNowButton onPress={onRebook} />
    </Modal>
  );
}

/**
 * The cross is placed absolutely, out of the column, so the sheet's gap does not apply to it and
 * the calendar is the first item in the flow.
 */
const styles = StyleSheet.create({
  sheet: {
    gap: spacing.lg,
    padding: spacing['2xl'],
    paddingTop: spacing['4xl'],
    paddingBottom: spacing['2xl'],
    borderTopLeftRadius: borderRadius.md,
    borderTopRightRadius: borderRadius.md,
    backgroundColor: Colors.uiColor1,
  },
  close: { position: 'absolute', top: 0, right: spacing['4xs'], padding: spacing.lg },
  cross: { fontSize: 20 },
  calendar: { alignSelf: 'center', width: 75, height: 75, tintColor: Colors.brandColor1 },
});
