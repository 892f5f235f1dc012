import { getCategories } from '@/data/requests/shop';
import { isSignedInSelector } from '@/data/selectors/session';
import type { AppStore } from '@/data/store/configureStore';
import { getLaunchLink } from '@/platform/links';
import { readOnboardingFlag } from '@/screens/onboarding/useOnboardingDone';

export interface FirstScreen {
  hasLaunchLink: boolean;
  isHome: boolean;
}

/** What the app opens on. It is known before anything is drawn, so that nothing is drawn for a moment only. */
export async function findFirstScreen(store: AppStore): Promise<FirstScreen> {
  const [link, isOnboardingDone] = await Promise.all([
    getLaunchLink().catch(() => null),
    readOnboardingFlag(),
  ]);
  const isAtRoot = !link && (globalThis.location?.pathname ?? '/') === '/';
  const isHome = isAtRoot && (isOnboardingDone || isSignedInSelector(store.getState()));
  return { hasLaunchLink: Boolean(link), isHome };
}

/** What the shop shows is there before the customer opens it. If it fails, the shop asks again. */
export async function askForShopAhead({ dispatch }: AppStore) {
  const { status } = await dispatch(getCategories());
  if (status === 'ERROR') dispatch(getCategories.reset());
}
