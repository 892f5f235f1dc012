import { useEffect } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { create } from 'zustand';

import type { ToastOptions } from './Toast';
import { Toast } from './Toast';

const useStanding = create<{ options?: ToastOptions; bottom: number }>(() => ({ bottom: 0 }));

/**
 * A notice that stands for as long as it is given: its owner takes it away, also when it is closed. It steps back for
 * every other toast and returns afterwards. The same notice must stay the same object.
 */
export function useStandingToast(options: ToastOptions | undefined) {
  useEffect(() => {
    useStanding.setState({ options });
    return () => useStanding.setState({ options: undefined });
  }, [options]);
}

/** How far down the window the notice reaches, or 0. Screens begin below it: it may stand for half an hour. */
export const useStandingToastBottom = () => useStanding(({ options, bottom }) => (options ? bottom : 0));

export function StandingToast() {
  const options = useStanding((state) => state.options);
  return options && <Toast {...options} fixed onHide={stay} onLayout={noteBottom} />;
}

function stay() {}

function noteBottom({ nativeEvent: { layout } }: LayoutChangeEvent) {
  useStanding.setState({ bottom: layout.y + layout.height });
}
