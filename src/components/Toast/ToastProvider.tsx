import type { PropsWithChildren } from 'react';
import { createContext, useCallback, useContext, useMemo, useRef, useState } from 'react';

import { Toast } from './Toast';
import type { ToastOptions } from './Toast';

interface ToastOperations {
  /** Takes the place of the toast on screen, if there is one. */
  showToast: (options: ToastOptions) => void;
  hideToast: () => void;
}

export const ToastContext = createContext<ToastOperations>({ showToast() {}, hideToast() {} });

export const useShowToast = () => useContext(ToastContext);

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
      {children}
      {toast && <Toast key={toast.number} {...toast.options} onHide={hideToast} />}
    </ToastContext>
  );
}
