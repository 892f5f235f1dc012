/**
 * The part of the start that draws nothing. The web export runs it while the scripts of the screens are still on their
 * way (`scripts/startInParts.mjs`), so it must not import a component.
 */
import './noCompiledChecks';

import { httpClient } from '@/data/api/httpClient';
import { installSessionInterceptors } from '@/data/api/sessionInterceptors';
import { prefetchDashboard } from '@/data/queries/dashboard';
import { queryCache } from '@/data/queries/queryCache';
import { getCategories } from '@/data/requests/shop';
import { isSignedInSelector } from '@/data/selectors/session';
import { configureStore } from '@/data/store/configureStore';
import { getLaunchLink } from '@/platform/links';
import { readOnboardingFlag } from '@/screens/onboarding/useOnboardingDone';

import { forgetAtSignOut } from './forgetAtSignOut';
import { keepSessionRequested } from './sessionRequests';

const { store, restored, catchUp } = configureStore();
export { store };
installSessionInterceptors(store, httpClient, catchUp);
forgetAtSignOut(store, queryCache);

/** Once this is known the device's state is back, and what the first screen shows has been asked for. */
export const firstScreenFound = restored.then(async () => {
  const [link, isOnboardingDone] = await Promise.all([
    getLaunchLink().catch(() => null),
    readOnboardingFlag(),
  ]);
  const session = keepSessionRequested(store);
  const state = store.getState();
  const isAtRoot = !link && (globalThis.location?.pathname ?? '/') === '/';
  const isHome = isAtRoot && (isOnboardingDone || isSignedInSelector(state));
  if (!isHome) askForShopAhead();
  return {
    hasLaunchLink: Boolean(link),
    /** Of an app that opens on the home tab: ends when all that stands on it has come or failed. */
    homeAnswers: isHome ? Promise.all([session, prefetchDashboard(state.session.sessionNumber)]) : undefined,
  };
});

/** What the shop shows is there before the customer opens it. If it fails, the shop asks again. */
export async function askForShopAhead() {
  const { status } = await store.dispatch(getCategories());
  if (status === 'ERROR') store.dispatch(getCategories.reset());
}
