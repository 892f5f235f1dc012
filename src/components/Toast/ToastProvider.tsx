import type { PropsWithChildren, ReactNode } from 'react';
import { createContext, useCallback, useContext, useEffect, useId, useMemo, useRef, useState } from 'react';
import { create } from 'zustand';

import { StandingToast } from './StandingToast';
import { Toast } from './Toast';
import type { ToastOptions } from './Toast';

interface ToastOperations {
  /** Takes the place of the toast on screen, if there is one. */
  showToast: (options: ToastOptions) => void;
  hideToast: () => void;
}

export const ToastContext = createContext<ToastOperations>({ showToast() {}, hideToast() {} });

export const useShowToast = () => useContext(ToastContext);

const ShownToast = createContext<ReactNode>(null);

/** The windows that are open above the app, the uppermost last. */
const useWindows = create<{ ids: string[] }>(() => ({ ids: [] }));

/** The app's one toast, above all that its children draw. */
export function ToastProvider({ children }: PropsWithChildren) {
  const [toast, setToast] = useState<{ number: number; options: ToastOptions }>();
  const count = useRef(0);
  const hideToast = useCallback(() => setToast(undefined), []);
  const showToast = useCallback(
    (options: ToastOptions) => setToast({ number: ++count.current, options }),
    [],
  );
  const operations = useMemo(() => ({ showToast, hideToast }), [showToast, hideToast]);

  return (
    <ToastContext value={operations}>
      <ShownToast value={toast && <Toast key={toast.number} {...toast.options} onHide={hideToast} />}>
        {children}
        {!toast && <StandingToast />}
        <ToastIfUppermost />
      </ShownToast>
    </ToastContext>
  );
}

/** A window of its own covers the app and its toast. For as long as it holds this, the toast is drawn here. */
export function WindowToast() {
  const id = useId();
  useEffect(() => {
    useWindows.setState(({ ids }) => ({ ids: [...ids, id] }));
    return () => useWindows.setState(({ ids }) => ({ ids: ids.filter((each) => each !== id) }));
  }, [id]);
  return <ToastIfUppermost windowId={id} />;
}

function ToastIfUppermost({ windowId }: { windowId?: string }) {
  const toast = useContext(ShownToast);
  return useWindows(({ ids }) => ids.at(-1) === windowId) && toast;
}
