import { useEffect } from 'react';
import { create } from 'zustand';

/** How far down the headers of the screen in front reach. */
const useHeaders = create(() => ({ bottom: 0 }));

export const useHeadersBottom = () => useHeaders(({ bottom }) => bottom);

/** Lets toasts start below the headers of a screen for as long as it is in front. */
export function useToastsBelow(bottom: number, isInFront: boolean) {
  useEffect(() => {
    if (isInFront) useHeaders.setState({ bottom });
  }, [bottom, isInFront]);
}
