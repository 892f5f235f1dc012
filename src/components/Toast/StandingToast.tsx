import { useEffect } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { create } from 'zustand';

import { HEADER_HEIGHT } from '@/components/tokens';

import type { ToastOptions } from './Toast';
import { Toast } from './Toast';

/** The notices that stand, the uppermost last, and its height. */
const useStanding = create<{ notices: ToastOptions[]; height: number }>(() => ({ notices: [], height: 0 }));

/**
 * A notice that stands for as long as it is given: its owner takes it away, also when it is closed. It steps back for
 * every other toast and returns afterwards. The same notice must stay the same object.
 */
export function useStandingToast(options: ToastOptions | undefined) {
  useEffect(() => {
    if (!options) return;
    useStanding.setState(({ notices }) => ({ notices: [...notices, options] }));
    return () =>
      useStanding.setState(({ notices }) => ({ notices: notices.filter((notice) => notice !== options) }));
  }, [options]);
}

/** The notice's height, or 0. Screens leave room for it under their headers: it may stand for half an hour. */
export const useStandingToastHeight = () =>
  useStanding(({ notices, height }) => (notices.length ? height : 0));

/** How far below the status bar the notice reaches on a screen without headers, or 0. */
export function useStandingToastReach() {
  const height = useStandingToastHeight();
  return height && HEADER_HEIGHT + height;
}

export function StandingToast() {
  const options = useStanding(({ notices }) => notices.at(-1));
  return options && <Toast {...options} fixed onHide={stay} onLayout={noteHeight} />;
}

function stay() {}

function noteHeight({ nativeEvent: { layout } }: LayoutChangeEvent) {
  useStanding.setState({ height: layout.height });
}
