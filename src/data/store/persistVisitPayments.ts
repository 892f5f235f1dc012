import { deviceStorage } from '@/platform/deviceStorage';
import { logError } from '@/platform/log';
import { onChangeElsewhere } from '@/platform/otherTabs';

import { visitPaymentsFollowed } from '../requests/ticket';

import type { AppStore } from './configureStore';
import { parseEntry } from './persistence';
import type { VisitPayments } from './slices/visitPayments';

const PAYMENTS_KEY = 'visit-payments';

/**
 * Keeps what is known of sent payments on the device, for the next run and for the browser's other tabs. Both sides only
 * ever learn: a tab that reads too early what another has written, or can't write itself, forgets no payment for that.
 */
export function persistVisitPayments(store: AppStore) {
  let shared: VisitPayments | undefined;

  async function share() {
    shared = store.getState().visitPayments;
    const kept = await deviceStorage.getItem(PAYMENTS_KEY);
    store.dispatch(visitPaymentsFollowed(parseEntry<VisitPayments>(kept) ?? {}));
    const known = JSON.stringify(store.getState().visitPayments);
    if (known !== (kept ?? '{}')) await deviceStorage.setItem(PAYMENTS_KEY, known);
  }
  const shareOrLog = () => share().catch((error) => logError('Keeping the payments failed', error));

  store.subscribe(() => void (store.getState().visitPayments !== shared && shareOrLog()));
  onChangeElsewhere(shareOrLog);
  return shareOrLog();
}
