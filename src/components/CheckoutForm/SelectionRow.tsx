import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { useShowToast } from '@/components/Toast';
import { borderRadius, Colors, spacing } from '@/components/tokens';
import { goBack } from '@/navigation/go';
import { strings } from '@/text/strings';

interface SelectionRowProps<Choice> {
  label: string;
  value: string;
  /** Opens the screen that offers the choices. That screen answers, and leaves it to the row to close it. */
  openChoices: (answer: (choice: Choice) => void) => void;
  onSelected: (choice: Choice) => void;
  style?: StyleProp<ViewStyle>;
}

export function SelectionRow<Choice>({
  label,
  value,
  openChoices,
  onSelected,
  style,
}: SelectionRowProps<Choice>) {
  const { hideToast } = useShowToast();
  const select = () => {
    // The one that asked for a choice would cover the choices.
    hideToast();
    let isAnswered = false;
    openChoices((choice) => {
      // A second answer would close the row's own screen too.
      if (isAnswered) return;
      isAnswered = true;
      onSelected(choice);
      goBack();
    });
  };

  return (
    <View role="group" aria-label={label} style={[styles.row, style]}>
      <View style={styles.texts}>
        <Text type="H3">{label}</Text>
        <Text type="P3_SLH">{value}</Text>
      </View>
      <Button secondary title={strings.CHECKOUT.select} accessibilityHint={label} onPress={select} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    paddingHorizontal: spacing.lg,
    paddingVertical: spacing['2xs'],
    borderWidth: 1,
    borderColor: Colors.uiColor5,
    borderRadius: borderRadius.sm,
    backgroundColor: Colors.uiColor1,
  },
  texts: { flex: 1, gap: spacing['4xs'] },
});
