import { useEffect, useEffectEvent } from 'react';
import { ActionSheetIOS } from 'react-native';

import type { ActionSheetProps } from './SystemActionSheet';

export function SystemActionSheet({ isVisible, options }: ActionSheetProps) {
  const show = useEffectEvent((onPick: () => void) =>
    ActionSheetIOS.showActionSheetWithOptions(
      {
        options: options.map(({ title }) => title),
        cancelButtonIndex: options.length - 1,
        destructiveButtonIndex: options.findIndex(({ isDestructive }) => isDestructive),
      },
      (index) => {
        onPick();
        options[index]?.onPress();
      },
    ),
  );
  useEffect(() => {
    if (!isVisible) return;
    let isOpen = true;
    show(() => (isOpen = false));
    return () => {
      if (isOpen) ActionSheetIOS.dismissActionSheet();
    };
  }, [isVisible]);
  return null;
}
