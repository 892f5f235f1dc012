import { StyleSheet, View } from 'react-native';

import { Modal } from '@/components/Modal';
import { TextButton } from '@/components/TextButton';
import { Colors, spacing, textStyles } from '@/components/tokens';
import type { OptionPickerProps } from '@/platform/OptionPicker';
import { OptionPicker } from '@/platform/OptionPicker';
import { strings } from '@/text/strings';

type OptionSheetProps = OptionPickerProps & {
  accessibilityLabel: string;
  isOpen: boolean;
  onClose: () => void;
  onDone: () => void;
};

/** The wheel of an iPhone, with the key that confirms what it shows. */
export function OptionSheet({ isOpen, onClose, onDone, ...wheel }: OptionSheetProps) {
  return (
    <Modal
      label={wheel.accessibilityLabel}
      modalVisible={isOpen}
      onCloseModal={onClose}
      containerStyle={styles.sheet}
    >
      <View style={styles.bar}>
        <TextButton noUnderline text={strings.DONE} onTap={onDone} />
      </View>
      <OptionPicker {...wheel} style={styles.wheel} />
    </Modal>
  );
}

const styles = StyleSheet.create({
  sheet: { backgroundColor: Colors.uiColor1 },
  bar: {
    alignItems: 'flex-end',
    padding: spacing.lg,
    borderBottomWidth: 1,
    borderBottomColor: Colors.uiColor4,
  },
  wheel: { ...textStyles.P1, borderWidth: 0, outlineStyle: 'solid', outlineWidth: 0, textAlign: 'center' },
});
