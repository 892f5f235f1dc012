import type { ActionSheetOptions } from '@expo/react-native-action-sheet';
import { useActionSheet as useToolkitSheet } from '@expo/react-native-action-sheet';

import { borderRadius, Colors, textStyles } from '@/components/tokens';

/** An iPhone draws a sheet of its own and ignores this. */
const LOOK: Partial<ActionSheetOptions> = {
  textStyle: textStyles.P1,
  titleTextStyle: { ...textStyles.P2, color: Colors.textColor3 },
  messageTextStyle: { ...textStyles.P2, color: Colors.textColor3 },
  destructiveColor: Colors.feedbackColor1,
  containerStyle: { borderTopLeftRadius: borderRadius.md, borderTopRightRadius: borderRadius.md },
};

/** Offers a few actions in a list that rises from the lower edge. */
export function useActionSheet() {
  const { showActionSheetWithOptions } = useToolkitSheet();
  return {
    showActionSheetWithOptions: (options: ActionSheetOptions, onPick: (index?: number) => void) =>
      showActionSheetWithOptions({ ...LOOK, ...options }, onPick),
  };
}
