import { logError } from '@/platform/log';
import { secureStore } from '@/platform/secureStore';

import { logout, updateSession } from '../requests/session';

import type { AppStore } from './configureStore';
import type { SessionInfo } from './slices/session';

const TOKENS_KEY = 'session-tokens';

/** Brings the tokens of the last run back, so that the first request already carries them. */
export async function restoreTokens(store: AppStore) {
  const tokens: SessionInfo | null | void = await secureStore
    .getItem(TOKENS_KEY)
    .then((entry) => JSON.parse(entry ?? 'null'))
    .catch((error) => logError('Reading the session failed', error));
  // A guest has a user too, but one without an e-mail.
  const isCustomer = Boolean(store.getState().session.user?.email);

  if (isCustomer && tokens) store.dispatch(updateSession(tokens));
  // Tokens outlive an uninstall on iOS, and a customer without tokens could do nothing but fail.
  else if (isCustomer) store.dispatch(logout.success());
  else if (tokens) await secureStore.removeItem(TOKENS_KEY).catch(() => {});
}

/** Keeps the secure entry equal to the session's tokens. Writes happen in the order of the changes. */
export function keepTokens(store: AppStore) {
  let { info } = store.getState().session;
  let writes = Promise.resolve();
  store.subscribe(() => {
    const current = store.getState().session.info;
    if (current === info) return;
    info = current;
    writes = writes
      .then(() =>
        current
          ? secureStore.setItem(TOKENS_KEY, JSON.stringify(current))
          : secureStore.removeItem(TOKENS_KEY),
      )
      .catch((error) => logError('Keeping the session failed', error));
  });
}
