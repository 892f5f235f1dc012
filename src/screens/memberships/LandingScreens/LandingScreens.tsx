/*
 * Shows the website's membership pages and takes over when the customer goes to an address that
 * the app handles itself. Two of the screens build a path and a list of rules for RuledPage, which
 * runs the first rule that matches. Their contact rules are made from the same path, so that path
 * has to be settled before the rules are.
 */
import { SitePage } from '@/components/SitePage';
import { testIds } from '@/components/testIds';
import { goBack, goInstead } from '@/navigation/go';
import type { ScreenProps } from '@/navigation/parameters';
import type {
  PLENIVO_FOUNDERS_LANDING_SCREEN,
  PLENIVO_MEMBERSHIPS_LANDING_SCREEN,
} from '@/navigation/routes';
import { SHOPPING_BAG_SCREEN } from '@/navigation/routes';
import { useNavigations } from '@/navigation/useNavigations';
import { buildSettings } from '@/platform/settings';

import { RuledPage } from './RuledPage';
import type { Rule } from './pageAddresses';
import { landingPath, phoneNumberIn } from './pageAddresses';

const { WEBSITE_URL } = buildSettings;

export function PlenivoMembershipsLandingScreen({
  route,
}: ScreenProps<typeof PLENIVO_MEMBERSHIPS_LANDING_SCREEN>) {
  const { replaceToCart, goToPlenivoProPlusPurchaseAsCustomer, startAnAppointment } = useNavigations();
  const path = landingPath(route.params?.membershipType);
  // Order matters, as the first match wins. The contact rules come from a hook, so this list must
  // be built on every render and never behind a condition.
  const rules: Rule[] = [
    ['/cart', () => replaceToCart()],
    ['/tressary/perennis-membership', () => goToPlenivoProPlusPurchaseAsCustomer()],
    ['/tressary/booking', () => startAnAppointment()],
    ...useContactRules(path),
  ];
  // An empty fullUrl falls back to the built address as well. The contact rules keep to path in
  // either case.
  return <RuledPage url={route.params?.fullUrl || WEBSITE_URL + path} rules={rules} />;
}

export function PlenivoProPlusFounderLandingScreen({
  route,
}: ScreenProps<typeof PLENIVO_FOUNDERS_LANDING_SCREEN>) {
  const { replaceToCart } = useNavigations();
  // The path of the link that opened the screen comes first; the location is read only without
  // one.
  const linkPath =
    route.path ??
    `tressary/memberships/plenivo-pro-plus-founder/${encodeURIComponent(route.params.location)}`;
  // Drops one leading slash, if there is one, before adding its own, so "tressary/x" and
  // "/tressary/x" both give "/tressary/x".
  const path = `/${linkPath.replace(/^\//, '')}`;
  const rules: Rule[] = [['/cart', () => replaceToCart()], ...useContactRules(path)];
  return <RuledPage url={WEBSITE_URL + path} rules={rules} />;
}

export const PlenivoColorPlusWebviewScreen = () => (
  <SitePage
    path="/plenivo-color-plus"
    testID={testIds.PLENIVO_COLOR_PLUS_WEBVIEW.screen}
    handOver={{ atPath: '/cart', to: () => goInstead(SHOPPING_BAG_SCREEN) }}
  />
);

/** Both close the page first, so that the customer returns to where she came from. */
function useContactRules(path: string): Rule[] {
  const { goToChat, openDialer } = useNavigations();
  const chat = () => {
    goBack();
    goToChat();
  };
  // The address may name no number; openDialer then gets undefined.
  const call = (url: string) => {
    goBack();
    openDialer(phoneNumberIn(url));
  };
  // With no membership type, the chat rule reads
  // "/tressary/memberships?embed=true&embedRedirect=chat".
  return [
    [`${path}&embedRedirect=chat`, chat],
    [`${path}&embedRedirect=tel`, call],
  ];
}
