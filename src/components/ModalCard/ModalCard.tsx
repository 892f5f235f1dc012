import type { PropsWithChildren } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { ScrollView, StyleSheet } from 'react-native';

import { svgIcons } from '@/assets/svgIcons';
import { Image } from '@/components/Image';
import { Modal } from '@/components/Modal';
import { TouchableOpacity } from '@/components/TouchableOpacity';
import { Colors, containerStyles, spacing } from '@/components/tokens';
import { strings } from '@/text/strings';

type ModalCardProps = PropsWithChildren<{
  onClose: () => void;
  /** A tap beside it and the back button close it too. */
  isEasilyClosed?: boolean;
  closeLabel?: string;
  closeHint?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}>;

/** A card in the middle of the darkened app, with a cross in its corner. It is shown while it is mounted. */
export function ModalCard({
  onClose,
  isEasilyClosed = false,
  closeLabel = strings.COMMON.closeModal,
  closeHint,
  style,
  testID,
  children,
}: ModalCardProps) {
  return (
    <Modal
      modalVisible
      testID={testID}
      containerStyle={[styles.card, style]}
      onCloseModal={isEasilyClosed ? onClose : undefined}
    >
      <ScrollView contentContainerStyle={styles.content}>{children}</ScrollView>
      <TouchableOpacity
        role="button"
        accessibilityLabel={closeLabel}
        accessibilityHint={closeHint}
        style={styles.close}
        onPress={onClose}
      >
        <Image isLocalSvg source={svgIcons.CANCEL} style={styles.cross} />
      </TouchableOpacity>
    </Modal>
  );
}

const styles = StyleSheet.create({
  card: {
    maxHeight: '90%',
    marginVertical: 'auto',
    marginHorizontal: spacing.lg,
    borderRadius: 8,
    backgroundColor: Colors.uiColor1,
  },
  content: { padding: spacing['2xl'], gap: spacing.lg },
  close: {
    ...containerStyles.centerContainer,
    position: 'absolute',
    top: 11,
    right: 8,
    width: 44,
    height: 44,
  },
  cross: { width: 14, height: 14, tintColor: Colors.textColor1 },
});
