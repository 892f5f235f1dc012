import type { ComponentType } from 'react';

export interface ActionSheetProps {
  isVisible: boolean;
  /** Each closes the sheet. The last one does nothing else, and a tap beside the sheet picks it. */
  options: { title: string; isDestructive?: boolean; onPress: () => void }[];
}

/** Only iPhones have one. */
export const SystemActionSheet: ComponentType<ActionSheetProps> | undefined = undefined;
