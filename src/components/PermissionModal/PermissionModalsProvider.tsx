import type { PropsWithChildren } from 'react';
import { createContext, useCallback, useContext, useMemo, useRef, useState } from 'react';

import { setHideLocationPerm } from '@/data/requests/settings';
import { hideLocationPermSelector } from '@/data/selectors/settings';
import { useAppDispatch, useAppStore } from '@/data/store/hooks';
import type { PermissionType } from '@/platform/permissions';
import { isPermissionGranted } from '@/platform/permissions';
import { UntilClosed } from '@/platform/window';

import { PermissionModal } from './PermissionModal';
import type { GeolocationIntent } from './explanations';

type Callback = (isGranted: boolean) => void;
interface Request {
  id: number;
  type: PermissionType;
  intent?: GeolocationIntent;
  callback?: Callback;
}

interface PermissionModals {
  checkPermission: (type: PermissionType) => Promise<boolean>;
  requestPermission: (
    type: PermissionType,
    intent?: GeolocationIntent | Callback,
    callback?: Callback,
  ) => Promise<void>;
}

const PermissionModalsContext = createContext<PermissionModals | undefined>(undefined);

export function usePermissionModal() {
  return useContext(PermissionModalsContext)!;
}

/** Explains why the app wants a permission before the system asks for it: one explanation at a time, in order. */
export function PermissionModalsProvider({ children }: PropsWithChildren) {
  const store = useAppStore();
  const dispatch = useAppDispatch();
  const [queue, setQueue] = useState<Request[]>([]);
  const lastId = useRef(0);
  const [current] = queue;

  const requestPermission = useCallback<PermissionModals['requestPermission']>(
    async (type, intentOrCallback, laterCallback) => {
      const isCallback = typeof intentOrCallback === 'function';
      const callback = isCallback ? intentOrCallback : laterCallback;
      if (await isPermissionGranted(type)) return callback?.(true);
      // Refused once, the location is never explained again: whoever asked goes on without it.
      if (type === 'GEOLOCATION' && hideLocationPermSelector(store.getState())) return;
      lastId.current += 1;
      const request = {
        id: lastId.current,
        type,
        intent: isCallback ? undefined : intentOrCallback,
        callback,
      };
      setQueue((requests) => [...requests, request]);
    },
    [store],
  );

  const finish = ({ id, type, callback }: Request, isGranted: boolean) => {
    const isLocationRefused = type === 'GEOLOCATION' && !isGranted;
    if (isLocationRefused) dispatch(setHideLocationPerm(true));
    setQueue((requests) =>
      requests.filter((other) => other.id !== id && !(isLocationRefused && other.type === 'GEOLOCATION')),
    );
    callback?.(isGranted);
  };

  const value = useMemo(
    () => ({ checkPermission: isPermissionGranted, requestPermission }),
    [requestPermission],
  );
  return (
    <PermissionModalsContext.Provider value={value}>
      {children}
      <UntilClosed>
        {current && (
          <PermissionModal
            key={current.id}
            type={current.type}
            intent={current.intent}
            onClosed={(isGranted) => finish(current, isGranted)}
          />
        )}
      </UntilClosed>
    </PermissionModalsContext.Provider>
  );
}
