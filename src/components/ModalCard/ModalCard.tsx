import type { PropsWithChildren } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { ScrollView, StyleSheet } from 'react-native';

import { Modal } from '@/components/Modal';
import { Colors, spacing } from '@/components/tokens';
import { strings } from '@/text/strings';

import { CornerCross } from './CornerCross';

type ModalCardProps = PropsWithChildren<{
  /** Read out when it opens. */
  label: string;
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
  label,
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
      label={label}
      modalVisible
      isCard
      testID={testID}
      containerStyle={[styles.card, style]}
      onCloseModal={isEasilyClosed ? onClose : undefined}
    >
      <ScrollView contentContainerStyle={styles.content}>{children}</ScrollView>
      <CornerCross label={closeLabel} hint={closeHint} onPress={onClose} />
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
});
