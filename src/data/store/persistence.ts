import { deviceStorage } from '@/platform/deviceStorage';
import { logError } from '@/platform/log';
import { onChangeElsewhere } from '@/platform/otherTabs';
import { secureStore } from '@/platform/secureStore';

import { logout, updateSession } from '../requests/session';

import type { AppStore } from './configureStore';
import type { Slice } from './slice';
import { slices } from './slices';
import type { SessionInfo } from './slices/session';
import type { RootState } from './state';

export const RESTORE = 'RESTORE_STORED_STATE';

type SliceName = keyof typeof slices;
export type StoredState = { [Name in SliceName]?: Partial<RootState[Name]> };

const TOKENS_KEY = 'session-tokens';
const keyOf = (name: SliceName) => `root.${name}`;
const storedSlices = (Object.entries(slices) as [SliceName, Slice<any>][]).filter(([, { stored }]) => stored);

/** What goes to the device: never a secret, since this entry is readable to whoever holds the phone's data. */
function withoutSecrets(state: object, { stored }: Slice<any>) {
  if (typeof stored !== 'object') return state;
  return Object.fromEntries(Object.entries(state).filter(([field]) => !stored.except.includes(field)));
}

async function readSlices(): Promise<StoredState> {
  const entries = await Promise.all(
    storedSlices.map(async ([name]) => [
      name,
      JSON.parse((await deviceStorage.getItem(keyOf(name))) ?? 'null'),
    ]),
  );
  return Object.fromEntries(entries.filter(([, state]) => state));
}

/**
 * Keeps the device equal to the store. Each stored slice has an entry of its own, and so have the session's tokens, which
 * alone say whether somebody is signed in.
 */
export function persist(store: AppStore) {
  /** What the device holds, as far as this tab knows. */
  let written = store.getState();
  let tokens: string | null = null;

  function restore(state: StoredState, found: string | null) {
    tokens = found;
    const info = found && JSON.parse(found);
    store.dispatch({ type: RESTORE, payload: { ...state, session: { ...state.session, info } } });
    written = store.getState();
    // A customer without tokens could do nothing but fail.
    if (!info && state.session?.user?.email) store.dispatch(logout.success());
  }

  async function start() {
    try {
      const state = await readSlices();
      const found = await secureStore.getItem(TOKENS_KEY);
      // An iPhone keeps them when the app is removed: they are not for whoever installs it again.
      const isLeftOver = found && !Object.keys(state).length;
      if (isLeftOver) await secureStore.removeItem(TOKENS_KEY);
      restore(state, isLeftOver ? null : found);
    } catch (error) {
      // Nothing readable on the device: the app starts as if it were new.
      logError('Restoring the stored state failed', error);
    }
    store.subscribe(write);
    onChangeElsewhere(catchUp);
  }

  let writing: Promise<void> | undefined;
  const write = () => void (writing ??= writeChanges());

  async function writeChanges() {
    // Several changes in a row cost one write.
    await Promise.resolve();
    while (written !== store.getState()) {
      const before = written;
      const state = (written = store.getState());
      for (const [name, slice] of storedSlices) {
        if (state[name] !== before[name])
          await deviceStorage
            .setItem(keyOf(name), JSON.stringify(withoutSecrets(state[name], slice)))
            .catch((error) => logError(`Storing "${name}" failed`, error));
      }
      // Last, so that whoever finds them finds their customer too.
      if (state.session.info !== before.session.info)
        await writeTokens(state.session.info).catch((error) => logError('Keeping the session failed', error));
    }
    writing = undefined;
  }

  async function writeTokens(info: SessionInfo | null) {
    const entry = info && JSON.stringify(info);
    await (entry ? secureStore.setItem(TOKENS_KEY, entry) : secureStore.removeItem(TOKENS_KEY));
    tokens = entry;
  }

  /** Takes over a session that another tab of the browser has begun, renewed or ended, once its own is on the device. */
  async function catchUp() {
    await writing;
    const found = await secureStore.getItem(TOKENS_KEY).catch(() => tokens);
    if (found === tokens) return;
    const state = await readSlices();
    const { info, user } = store.getState().session;
    if (info && found && user?.email === state.session?.user?.email) {
      tokens = found;
      store.dispatch(updateSession(JSON.parse(found)));
    } else {
      store.dispatch(logout.success());
      restore(state, found);
    }
  }

  return { restored: start(), catchUp };
}
