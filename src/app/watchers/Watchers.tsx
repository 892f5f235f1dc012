import { useAlertsOfLeftScreens } from './useAlertsOfLeftScreens';
import { useCampaign } from './useCampaign';
import { useCustomerFacts } from './useCustomerFacts';
import { useDisabledAccount } from './useDisabledAccount';
import { useForcedUpdate } from './useForcedUpdate';
import { useIdentification } from './useIdentification';
import { useListenToAppleCredentialsRevoked } from './useListenToAppleCredentialsRevoked';
import { usePushLinks } from './usePushLinks';
import { usePushPermission } from './usePushPermission';
import { useRedirectAfterSignIn } from './useRedirectAfterSignIn';
import { useSessionRequests } from './useSessionRequests';

/** They stand beside the navigators: what they notice would else draw all of those again. */
export function Watchers() {
  useCustomerFacts();
  useRedirectAfterSignIn();
  usePushPermission();
  useSessionRequests();
  useDisabledAccount();
  usePushLinks();
  useIdentification();
  useCampaign();
  useForcedUpdate();
  useListenToAppleCredentialsRevoked();
  useAlertsOfLeftScreens();
  return null;
}
