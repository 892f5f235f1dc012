import { SitePage } from '@/components/SitePage';
import { testIds } from '@/components/testIds';
import { useGladlyChat } from '@/integrations/chat';
import { go, goBack, goInstead } from '@/navigation/go';
import type { ScreenProps } from '@/navigation/parameters';
import type {
  PLENIVO_FOUNDERS_LANDING_SCREEN,
  PLENIVO_MEMBERSHIPS_LANDING_SCREEN,
} from '@/navigation/routes';
import { PLENIVO_PRO_PLUS_PURCHASE_SCREEN, SHOPPING_BAG_SCREEN } from '@/navigation/routes';
import { useNavigationWithGuest } from '@/navigation/useNavigationWithGuest';
import { useStartAppointment } from '@/navigation/useStartAppointment';
import { openDialer } from '@/platform/phone';
import { buildSettings } from '@/platform/settings';

import { RuledPage } from './RuledPage';
import type { Rule } from './pageAddresses';
import { landingPath, phoneNumberIn } from './pageAddresses';

const { WEBSITE_URL } = buildSettings;

export function PlenivoMembershipsLandingScreen({
  route,
}: ScreenProps<typeof PLENIVO_MEMBERSHIPS_LANDING_SCREEN>) {
  const goAsCustomer = useNavigationWithGuest(go);
  const startAppointment = useStartAppointment();
  const path = landingPath(route.params?.membershipType);
  const rules: Rule[] = [
    useBagRule(),
    ['/tressary/perennis-membership', () => goAsCustomer(PLENIVO_PRO_PLUS_PURCHASE_SCREEN)],
    ['/tressary/booking', () => startAppointment()],
    ...useContactRules(path),
  ];
  return <RuledPage url={route.params?.fullUrl || WEBSITE_URL + path} rules={rules} />;
}

export function PlenivoProPlusFounderLandingScreen({
  route,
}: ScreenProps<typeof PLENIVO_FOUNDERS_LANDING_SCREEN>) {
  const linkPath =
    route.path ??
    `tressary/memberships/plenivo-pro-plus-founder/${encodeURIComponent(route.params.location)}`;
  const path = `/${linkPath.replace(/^\//, '')}`;
  const rules: Rule[] = [useBagRule(), ...useContactRules(path)];
  return <RuledPage url={WEBSITE_URL + path} rules={rules} />;
}

export const PlenivoColorPlusWebviewScreen = () => (
  <SitePage
    path="/plenivo-color-plus"
    testID={testIds.PLENIVO_COLOR_PLUS_WEBVIEW.screen}
    handOver={{ atPath: '/cart', to: () => goInstead(SHOPPING_BAG_SCREEN) }}
  />
);

function useBagRule(): Rule {
  const goInsteadAsCustomer = useNavigationWithGuest(goInstead);
  return ['/cart', () => goInsteadAsCustomer(SHOPPING_BAG_SCREEN)];
}

/** Both close the page first, so that the customer returns to where she came from. */
function useContactRules(path: string): Rule[] {
  const openChat = useNavigationWithGuest(useGladlyChat().openChat);
  const chat = () => {
    goBack();
    openChat();
  };
  const call = (url: string) => {
    goBack();
    openDialer(phoneNumberIn(url));
  };
  return [
    [`${path}&embedRedirect=chat`, chat],
    [`${path}&embedRedirect=tel`, call],
  ];
}
