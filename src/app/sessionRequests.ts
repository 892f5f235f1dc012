import { getPaymentProfiles } from '@/data/requests/payment';
import { getForegroundData, getInitializationData } from '@/data/requests/session';
import { getFeatureFlags, getThirdPartyPaymentsSettings } from '@/data/requests/settings';
import { useCustomer } from '@/data/session/useCustomer';
import type { AppStore } from '@/data/store/configureStore';
import type { RootState } from '@/data/store/state';
import { APP_VERSION } from '@/platform/device';
import { OS, OS_VERSION } from '@/platform/os';
import { SITE_MESSAGES } from '@/text/constants';

const TOPICS = Object.values(SITE_MESSAGES).join(',');

/**
 * Asks for what the whole app needs: now, and again for whoever signs in or out. It ends when the answers
 * that a first screen shows have come or failed.
 */
export function keepSessionRequested(store: AppStore) {
  follow(store, ({ session }) => session.user?.id, learnCustomer);
  return follow(
    store,
    ({ session }) => session.sessionNumber,
    () => requestAll(store),
  );
}

function learnCustomer(userId: number | undefined) {
  const { setId, clear, fetchOmniType } = useCustomer.getState();
  if (typeof userId === 'number') setId(userId);
  else clear();
  fetchOmniType().catch(() => {});
}

function requestAll(store: AppStore) {
  const customer = store.dispatch(
    getInitializationData({ version: APP_VERSION, os: OS, osVersion: OS_VERSION }),
  );
  const banners = requestWhatMayHaveChanged(store);
  store.dispatch(getPaymentProfiles());
  return Promise.all([customer, banners]);
}

export function requestWhatMayHaveChanged({ dispatch }: AppStore) {
  dispatch(getThirdPartyPaymentsSettings());
  dispatch(getFeatureFlags());
  return dispatch(getForegroundData({ topics: TOPICS }));
}

/** Acts on a value of the store at once, and after each change of it. */
function follow<Value, Result>(
  store: AppStore,
  select: (state: RootState) => Value,
  act: (value: Value) => Result,
) {
  let known = select(store.getState());
  store.subscribe(async () => {
    // Whoever made the change finishes first.
    await Promise.resolve();
    const value = select(store.getState());
    if (value !== known) act((known = value));
  });
  return act(known);
}
