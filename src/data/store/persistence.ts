import { deviceStorage } from '@/platform/deviceStorage';
import { logError } from '@/platform/log';

import type { AppStore } from './configureStore';
import type { Slice } from './slice';
import { slices } from './slices';
import type { RootState } from './state';

const STORED_STATE_KEY = 'root';
export const RESTORE = 'RESTORE_STORED_STATE';

type StoredState = Partial<Record<keyof typeof slices, object>>;

const storedSlices = (Object.entries(slices) as [keyof typeof slices, Slice<any>][]).filter(
  ([, { stored }]) => stored,
);

const without = (state: object, { stored }: Slice<any>) => {
  if (typeof stored !== 'object') return state;
  return Object.fromEntries(Object.entries(state).filter(([field]) => !stored.except.includes(field)));
};

/** What goes to the device: never a secret, since this entry is readable to whoever holds the phone's data. */
function toStore(state: RootState): StoredState {
  return Object.fromEntries(storedSlices.map(([name, slice]) => [name, without(state[name], slice)]));
}

/** Lays what came back over the initial values, so that a field added since the last run is there. */
function fromStored(stored: StoredState): StoredState {
  return Object.fromEntries(
    storedSlices
      .filter(([name]) => stored[name] && typeof stored[name] === 'object')
      .map(([name, slice]) => [name, { ...slice.initial, ...without(stored[name]!, slice) }]),
  );
}

/** Puts the stored slices back in place, then writes every change of them to the device. */
export async function restoreAndKeep(store: AppStore) {
  try {
    const entry = await deviceStorage.getItem(STORED_STATE_KEY);
    if (entry) store.dispatch({ type: RESTORE, payload: fromStored(JSON.parse(entry)) });
  } catch (error) {
    // Nothing readable on the device: the app starts as if it were new.
    logError('Restoring the stored state failed', error);
  }

  let written = store.getState();
  let isWriting = false;
  const write = async () => {
    if (isWriting) return;
    isWriting = true;
    // Several changes in a row cost one write.
    await Promise.resolve();
    while (storedSlices.some(([name]) => written[name] !== store.getState()[name])) {
      written = store.getState();
      await deviceStorage
        .setItem(STORED_STATE_KEY, JSON.stringify(toStore(written)))
        .catch((error) => logError('Writing the stored state failed', error));
    }
    isWriting = false;
  };
  store.subscribe(write);
}
