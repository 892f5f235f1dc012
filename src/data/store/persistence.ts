import { deviceStorage } from '@/platform/deviceStorage';
import { logError } from '@/platform/log';
import { inOneTab, onChangeElsewhere } from '@/platform/otherTabs';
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

const STATE_KEY = 'root';
const TOKENS_KEY = 'session-tokens';
const storedSlices = (Object.entries(slices) as [SliceName, Slice<any>][]).filter(([, { stored }]) => stored);

type Fields = Record<string, unknown>;

/** What goes to the device: never a secret, since this entry is readable to whoever holds the phone's data. */
function withoutSecrets(state: object, { stored }: Slice<any>): Fields {
  const secrets: unknown[] = typeof stored === 'object' ? stored.except : [];
  return Object.fromEntries(Object.entries(state).filter(([field]) => !secrets.includes(field)));
}

/** Lays what has changed over what is kept. A field that is gone becomes undefined, which no entry holds. */
function merge(kept: Fields, before: Fields, fields: Fields): Fields {
  const changed = Object.keys({ ...before, ...fields }).filter((field) => fields[field] !== before[field]);
  return { ...kept, ...Object.fromEntries(changed.map((field) => [field, fields[field]])) };
}

const readState = async () => JSON.parse((await deviceStorage.getItem(STATE_KEY)) ?? '{}');

/**
 * Writes what has changed in this tab: another may have changed the rest. Even in turn, a tab can read what another has
 * written some milliseconds too late, and write it back as it was: what must never be lost has entries of its own.
 */
async function writeState(before: RootState, state: RootState) {
  if (storedSlices.every(([name]) => state[name] === before[name])) return;
  const isNewSession = state.session.sessionNumber !== before.session.sessionNumber;
  const write = async () => {
    const kept = await readState().catch(() => ({}));
    const entries = storedSlices.map(([name, slice]) => {
      const fields = withoutSecrets(state[name], slice);
      // Nothing stays of the session before, whichever tab has stored it.
      const isWhole = !kept[name] || (isNewSession && slice.signOut !== 'keep');
      return [name, isWhole ? fields : merge(kept[name], withoutSecrets(before[name], slice), fields)];
    });
    await deviceStorage.setItem(STATE_KEY, JSON.stringify(Object.fromEntries(entries)));
  };
  // Who sees that she is signed in may reload at once: this write waits for no other tab.
  await (isNewSession ? write() : inOneTab('state', write));
}

/** What can't be read counts as not there. */
export function parseEntry<Entry>(entry: string | null): Entry | null {
  try {
    return JSON.parse(entry ?? 'null');
  } catch {
    return null;
  }
}

/**
 * Keeps the device equal to the store. All stored slices share one entry; the session's tokens, which alone say whether
 * somebody is signed in, have one of their own.
 */
export function persist(store: AppStore) {
  /** What the device holds, as far as this tab knows. */
  let written = store.getState();
  let tokens: string | null = null;

  function restore(state: StoredState, found: string | null) {
    tokens = found;
    const info = parseEntry<SessionInfo>(found);
    store.dispatch({ type: RESTORE, payload: { ...state, session: { ...state.session, info } } });
    written = store.getState();
    // A customer without tokens could do nothing but fail.
    if (!info && state.session?.user?.email) store.dispatch(logout.success());
  }

  async function start() {
    const report = (error: unknown) => logError('Restoring the stored state failed', error);
    // Written last and read first, the tokens find their customer.
    const found = await secureStore.getItem(TOKENS_KEY).catch(report);
    const state: StoredState = (await readState().catch(report)) ?? {};
    // An iPhone keeps them when the app is removed: they are not for whoever installs it again.
    const isNewInstallation = !Object.keys(state).length;
    const usable = !isNewInstallation && found && parseEntry(found) ? found : null;
    if (found !== usable) await secureStore.removeItem(TOKENS_KEY).catch(report);
    restore(state, usable);
    // For a while each slice had an entry of its own.
    for (const [name] of storedSlices) deviceStorage.removeItem(`root.${name}`).catch(() => {});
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
      await writeState(before, state).catch((error) => logError('Storing the state failed', error));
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
    const state: StoredState = await readState();
    const { info, redirectUrl } = store.getState().session;
    const foundInfo = parseEntry<SessionInfo>(found);
    if (info && foundInfo && info.email === foundInfo.email) {
      tokens = found;
      store.dispatch(updateSession(foundInfo));
    } else {
      store.dispatch(logout.success());
      // A sign-in leads each tab on to where it asked for one, and no other.
      restore({ ...state, session: { ...state.session, redirectUrl } }, found);
    }
  }

  return { restored: start(), catchUp };
}
