import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button';
import { spacing } from '@/components/tokens';

import { BottomSheet } from './BottomSheet';

interface OptionsBottomSheetProps {
  isVisible: boolean;
  onDismiss: () => void;
  /** Each decides itself whether the sheet closes. No two have the same title. */
  options: { title: string; onPress: () => void }[];
}

export function OptionsBottomSheet({ options, ...rest }: OptionsBottomSheetProps) {
  return (
    <BottomSheet {...rest} title="" anchor="xsmall">
      <View style={styles.options}>
        {options.map(({ title, onPress }) => (
          <Button key={title} title={title} onPress={onPress} large secondary />
        ))}
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({ options: { paddingHorizontal: spacing.lg, gap: spacing['2xs'] } });
