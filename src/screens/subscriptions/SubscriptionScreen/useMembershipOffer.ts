import { isAxiosError } from 'axios';
import { useEffect, useEffectEvent } from 'react';

import { go, goInstead } from '@/navigation/go';
import {
  PLENIVO_MEMBERSHIPS_LANDING_SCREEN,
  PLENIVO_PRO_PLUS_PURCHASE_SCREEN,
  SUBSCRIPTIONS_SCREEN,
} from '@/navigation/routes';
import { strings } from '@/text/strings';

/** Where memberships are offered, by the codes that links name them by. */
const OFFERS = new Map([
  [
    'pvm',
    () => goInstead(PLENIVO_MEMBERSHIPS_LANDING_SCREEN, { membershipType: strings.SUBSCRIPTION.PVMTitle }),
  ],
  ['plenivo-color-plus', () => go(SUBSCRIPTIONS_SCREEN)],
  ['plenivo-pro', () => goInstead(PLENIVO_MEMBERSHIPS_LANDING_SCREEN, { membershipType: 'plenivo-pro' })],
  ['plenivo-pro-plus', () => goInstead(PLENIVO_PRO_PLUS_PURCHASE_SCREEN)],
]);

/** A link to a membership leads who doesn't hold it to where it is offered. Says whether it does. */
export function useMembershipOffer(code: string | undefined, error: unknown) {
  const isMissing = isAxiosError(error) && error.response?.status === 404;
  const open = isMissing ? OFFERS.get(code ?? '') : undefined;
  const isOffered = Boolean(open);
  const show = useEffectEvent(() => open?.());
  useEffect(() => {
    if (isOffered) show();
  }, [isOffered]);
  return isOffered;
}
