import { comparableAddress } from '@/components/VqWebView';
import { buildSettings } from '@/platform/settings';
import { strings } from '@/text/strings';

export function landingPath(membershipType?: string) {
  const { PVMTitle, plenivoPlusUrlKey } = strings.SUBSCRIPTION;
  if (membershipType === PVMTitle) return `/${plenivoPlusUrlKey}?embed=true`;
  return `/tressary/memberships${membershipType ? `/${encodeURIComponent(membershipType)}` : ''}?embed=true`;
}

/** Where on the website the app takes over, and what it does in the page's place. */
export type Rule = [path: string, act: (url: string) => void];

/** The first rule whose path, on the maker's host, is part of the address. */
export const ruleFor = (url: string, rules: readonly Rule[]) =>
  rules.find(([path]) =>
    comparableAddress(url).includes(comparableAddress(buildSettings.WEB_URL_WWW + path)),
  );

/** The number that a page asks to call, if it names one. */
export function phoneNumberIn(url: string) {
  const digits = /embedRedirect=tel\D?(\d+)/.exec(url)?.[1];
  return digits && `+${digits}`;
}
