/*
 * Asks for the final yes before the account is deleted, and supplies the way back button that the
 * screen beneath uses as well. The modal has no state of its own: the parent shows it by mounting
 * it and hides it by unmounting it. The corner cross, the modal's own closing and the back button
 * all end in `onClose`; the confirm button alone calls `onConfirm`.
 */
import { StyleSheet, View } from 'react-native';

import { svgIcons } from '@/assets/svgIcons';
import { Button } from '@/components/Button';
import { Image } from '@/components/Image';
import { Modal } from '@/components/Modal';
import { CornerCross } from '@/components/ModalCard';
import { Text } from '@/components/Text';
import { Colors, containerStyles, responsiveValue, spacing } from '@/components/tokens';
import { strings } from '@/text/strings';

const texts = strings.DELETE_ACCOUNT_SCREEN;

export const DeleteConfirmationModal = ({
  onConfirm,
  onClose,
}: {
  /**
   * Called without `onClose`, so the parent has to take the modal down itself.
   */
  onConfirm: () => void;
  onClose: () => void;
}) => (
  <Modal
    label={texts.deleteConfirmationTitle}
    modalVisible
    containerStyle={styles.box}
    onCloseModal={onClose}
  >
    <CornerCross
      label={texts.notNowAccessibilityLabel}
      hint={texts.notNowAccessibilityHint}
      onPress={onClose}
    />
    <View style={styles.question}>
      <Image aria-hidden isLocalSvg source={svgIcons.NOTIFICATION} style={styles.bell} />
      <Text type="H2" role="heading" textAlign="center" allowFontScaling={false}>
        {texts.deleteConfirmationTitle}
      </Text>
      <Text textAlign="center" allowFontScaling={false}>
        {texts.deleteConfirmationMessage}
      </Text>
    </View>
    <View style={styles.buttons}>
      <Button
        large
        title={texts.confirm}
        accessibilityLabel={texts.confirmAccessibilityLabel}
        accessibilityHint={texts.confirmAccessibilityHint}
        onPress={onConfirm}
      />
      <WayBack onPress={onClose} />
    </View>
  </Modal>
);

/**
 * Shared so that both places have the same words and hints. What going back means is up to
 * `onPress`: it closes the modal here and leaves the screen there.
 */
export const WayBack = ({ onPress }: { onPress: () => void }) => (
  <Button
    large
    secondary
    noBorders
    title={texts.backBtn}
    accessibilityLabel={texts.backBtnAccessibilityLabel}
    accessibilityHint={texts.backBtnAccessibilityHint}
    onPress={onPress}
  />
);

/**
 * `minHeight` wins over the percentage on low windows: half of 700 is 350, so the box is 408 high,
 * and from 816 upwards the 50% decides.
 */
const styles = StyleSheet.create({
  box: {
    height: responsiveValue({ sm: '80%', md: '50%', lg: '50%' } as const),
    minHeight: 408,
    padding: spacing['3xs'],
    paddingBottom: spacing['2xl'],
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    backgroundColor: Colors.uiColor1,
  },
  question: {
    ...containerStyles.loaderContainer,
    marginTop: 50,
    gap: spacing.lg,
    paddingHorizontal: spacing['4xl'],
    paddingBottom: spacing['2xl'],
  },
  bell: { width: 56, height: 56, tintColor: Colors.brandColor1 },
  buttons: { paddingHorizontal: spacing.xs },
});
