import type { PropsWithChildren } from 'react';
import { useState } from 'react';

import { Portal } from '@/components/Portal';
import type { TextVariant } from '@/components/tokens';

import { Sheet } from './Sheet';

/** The hosts that the root navigator places above its screens. */
export const PortalComponents = { bottomSheet: 'BottomSheet' } as const;

/** Heights as shares of the window's. */
const ANCHORS = { xsmall: 0.25, small: 0.35, medium: 0.5, large: 0.75 };

export type BottomSheetProps = PropsWithChildren<{
  isVisible: boolean;
  /** Asks the caller to close the sheet; it never closes itself. */
  onDismiss: () => void;
  /** May be empty, where the content has a heading of its own. */
  title: string;
  titleType?: TextVariant;
  /** Read out when the sheet opens, in place of the title. */
  label?: string;
  anchor?: keyof typeof ANCHORS;
  /** The anchor only says how high the sheet may become. */
  fitsContent?: boolean;
}>;

/** Costs nothing while closed. */
export function BottomSheet({ isVisible, anchor = 'medium', ...rest }: BottomSheetProps) {
  const [isDrawn, setIsDrawn] = useState(isVisible);
  if (isVisible && !isDrawn) setIsDrawn(true);
  if (!isDrawn) return null;

  return (
    <Portal hostName={PortalComponents.bottomSheet}>
      <Sheet {...rest} isOpen={isVisible} windowShare={ANCHORS[anchor]} onClosed={() => setIsDrawn(false)} />
    </Portal>
  );
}
