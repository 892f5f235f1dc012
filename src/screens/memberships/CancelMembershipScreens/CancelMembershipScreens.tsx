/*
 * Cancels memberships on pages of the website. Each screen gives CancelPage a path to start from
 * and the paths that count as done, and all of them finish by going to the subscriptions screen.
 */
import { CancelPage } from '@/components/CancelPage';
import { go } from '@/navigation/go';
import { SUBSCRIPTIONS_SCREEN } from '@/navigation/routes';

const MEMBERSHIP = '/dashboard/membership';
const CANCELED = `${MEMBERSHIP}/canceled`;
const WELCOME = '/dashboard/welcome';

const showMemberships = () => go(SUBSCRIPTIONS_SCREEN);

/** Pro and Color+: the website knows which the customer holds. */
export const CancelTressarySubscriptionScreen = () => (
  <CancelPage path={MEMBERSHIP} donePaths={[CANCELED]} onDone={showMemberships} />
);

/**
 * Starts at the reasons, and takes arrival at the welcome page as done too.
 */
export const CancelPlenivoProPlusSubscriptionScreen = () => (
  <CancelPage
    path={`${MEMBERSHIP}/cancel-reasons`}
    donePaths={[CANCELED, WELCOME]}
    onDone={showMemberships}
  />
);

/** Plus. */
export const CancelPVMSubscriptionScreen = () => (
  <CancelPage
    path={`${MEMBERSHIP}/cancel-plenivo-plus-reasons`}
    donePaths={[WELCOME]}
    onDone={showMemberships}
  />
);
