import { renewWhatIsOfYesterday } from '@/data/queries/queryCache';
import { useReturnToForeground } from '@/platform/foreground';
import { useInternetReachable } from '@/platform/network';

import { requestWhatMayHaveChanged } from '../sessionRequests';
import { store } from '../start';

import { useAlertsOfLeftScreens } from './useAlertsOfLeftScreens';
import { useCampaign } from './useCampaign';
import { useCheckMustUpdate } from './useCheckMustUpdate';
import { useDisabledAccount } from './useDisabledAccount';
import { useIdentification } from './useIdentification';
import { useListenToAppleCredentialsRevoked } from './useListenToAppleCredentialsRevoked';
import { usePushLinks } from './usePushLinks';
import { usePushPermission } from './usePushPermission';
import { useRedirectAfterSignIn } from './useRedirectAfterSignIn';
import { useVisitorTypeEvent } from './useVisitorTypeEvent';

/** They stand beside the navigators: what they notice would else draw all of those again. */
export function Watchers() {
  useVisitorTypeEvent();
  useRedirectAfterSignIn();
  usePushPermission();
  useReturnToForeground(() => {
    requestWhatMayHaveChanged(store);
    renewWhatIsOfYesterday();
  });
  useInternetReachable(renewWhatIsOfYesterday);
  useDisabledAccount();
  usePushLinks();
  useIdentification();
  useCampaign();
  useCheckMustUpdate();
  useListenToAppleCredentialsRevoked();
  useAlertsOfLeftScreens();
  return null;
}
