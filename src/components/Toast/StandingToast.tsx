import { useEffect } from 'react';
import { create } from 'zustand';

import type { ToastOptions } from './Toast';
import { Toast } from './Toast';

const useStanding = create<{ options?: ToastOptions }>(() => ({}));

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

export function StandingToast() {
  const { options } = useStanding();
  return options && <Toast {...options} fixed onHide={stay} />;
}

function stay() {}
