import { StyleSheet } from 'react-native';

import { Button } from '@/components/Button';
import { Colors, spacing } from '@/components/tokens';
import { SystemActionSheet } from '@/platform/SystemActionSheet';

import { BottomSheet } from './BottomSheet';
import { SheetScrollView } from './SheetScrollView';

interface OptionsBottomSheetProps {
  /** Read out when the sheet opens. */
  label: string;
  isVisible: boolean;
  onDismiss: () => void;
  /** Each decides itself whether the sheet closes. No two have the same title. */
  options: { title: string; isDestructive?: boolean; onPress: () => void }[];
}

export const OptionsBottomSheet = ({ options, ...rest }: OptionsBottomSheetProps) => (
  <BottomSheet {...rest} title="" anchor="large" fitsContent>
    <SheetScrollView contentContainerStyle={styles.options}>
      {options.map(({ title, isDestructive, onPress }) => (
        <Button
          key={title}
          title={title}
          onPress={onPress}
          large
          secondary
          textStyle={isDestructive && styles.destructive}
        />
      ))}
    </SheetScrollView>
  </BottomSheet>
);

/** For actions on what a screen shows. Its last option only closes it. */
export const ActionSheet = SystemActionSheet ?? OptionsBottomSheet;

const styles = StyleSheet.create({
  options: { paddingHorizontal: spacing.lg, gap: spacing['2xs'] },
  destructive: { color: Colors.feedbackColor1 },
});
