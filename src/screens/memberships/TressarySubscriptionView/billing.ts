import type { PaymentProfileRecord } from '@/data/records/payment';
import {
  isCanceledSubscription,
  isPendingCancelPvProSubscription,
  shouldShowReactivationForSubscription,
} from '@/data/selectors/subscriptionPredicates';
import { formatDay, nextBillingDateFormatter } from '@/text/dates';
import { PAYMENT_GATEWAYS } from '@/text/paymentConstants';
import { strings } from '@/text/strings';

import { withDate } from '../membershipTexts';

import type { Membership } from './tiers';
import { tierOf } from './tiers';

const texts = strings.SUBSCRIPTION;

interface Billing {
  hasEnded: boolean;
  /** Those whose date is missing are left out. */
  lines: string[];
  button?: 'reactivate' | 'changeCard';
}

/** What the billing card says of a membership, and what its one button does. */
export function billingOf(
  membership: Membership,
  paymentProfile: Pick<PaymentProfileRecord, 'paymentGateway'> | undefined,
  allMemberships: Parameters<typeof shouldShowReactivationForSubscription>[1],
): Billing {
  const next = tierOf(membership).nextBillingDate(membership);
  const isLeaving = isPendingCancelPvProSubscription(membership);

  if (!isLeaving && !isCanceledSubscription(membership)) {
    const day = nextBillingDateFormatter(next);
    const isFixed =
      paymentProfile?.paymentGateway === PAYMENT_GATEWAYS.afterpay || membership.isPendingDowngrade;
    return {
      hasEnded: false,
      lines: day ? [`${texts.nextBillingDate} ${day}`] : [],
      button: isFixed ? undefined : 'changeCard',
    };
  }

  const { dormant, endDate } = membership.membershipDetails ?? {};
  const status = isLeaving
    ? strings.PLENIVO_PRO_SUBSCRIPTION.pending_cancelation
    : `${texts.canceledDate} ${formatDay(membership.last_canceled_at, 'SUBSCRIPTION_DATE_FORMAT')}`.trim();
  const activeUntil = withDate(
    strings.PVM_SUBSCRIPTION.activeUntil,
    nextBillingDateFormatter(dormant ? endDate : next),
  );
  return {
    hasEnded: true,
    lines: [status, activeUntil].filter(Boolean),
    button: shouldShowReactivationForSubscription(membership, allMemberships) ? 'reactivate' : undefined,
  };
}
