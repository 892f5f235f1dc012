import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Button } from '@/components/Button';
import { SMALL_DEVICE, spacing } from '@/components/tokens';

import { BottomSheet } from './BottomSheet';

interface OptionsBottomSheetProps {
  /** Read out when the sheet opens. */
  label: string;
  isVisible: boolean;
  onDismiss: () => void;
  /** Each decides itself whether the sheet closes. No two have the same title. */
  options: { title: string; onPress: () => void }[];
}

export function OptionsBottomSheet({ options, ...rest }: OptionsBottomSheetProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    // Two options need more than a quarter of a small phone.
    <BottomSheet {...rest} title="" anchor={SMALL_DEVICE ? 'small' : 'xsmall'}>
      <ScrollView
        alwaysBounceVertical={false}
        contentContainerStyle={[styles.options, { paddingBottom: Math.max(bottom, spacing.lg) }]}
      >
        {options.map(({ title, onPress }) => (
          <Button key={title} title={title} onPress={onPress} large secondary />
        ))}
      </ScrollView>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  options: { paddingHorizontal: spacing.lg, gap: spacing['2xs'] },
});
