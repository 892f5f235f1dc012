import type { Account } from '../customers/accounts';
import { REWARD } from '../dashboard/rewards';
import { membershipFields, proDetails, proPlusDetails } from '../memberships/records';
import type { Tier } from '../memberships/tiers';
import { waysToPay } from '../payments/demo';
import { profileRecord } from '../payments/records';
import { lineProduct, product } from '../products/catalogue';
import { noonIn } from '../server/days';
import { sumOf } from '../server/money';
import { appliedTo } from '../shop/promotions';
import { rootsPerkUse } from '../visits/rootsPerk';

import type { Subscription } from './demo';

const USED_PERKS = 58.85;

function itemRecord({ frequency }: Subscription, line: Subscription['lines'][number]) {
  const item = product(line.code);
  const comesAgain = line.attachedToSubscription;
  return {
    ...line,
    id: item.id,
    product_id: item.id,
    name: item.name,
    price: comesAgain ? item.sub_price : item.price,
    frequency: comesAgain ? frequency : 0,
    colorEditable: item.product_type === 'color_kit',
    imagery: item.imagery,
    product: { ...lineProduct(item), id: item.id, imagery: { standard: item.imagery.small } },
  };
}

/** One subscription in the form that serves old and new screens alike. */
export function subscriptionRecord(account: Account, subscription: Subscription, now: Date) {
  const { id, frequency, status, next, startedAt, canceledAt, paymentProfileId, addressId } = subscription;
  const items = subscription.lines.map((line) => itemRecord(subscription, line));
  const subTotal = sumOf(items.map(({ price, qty }) => price * qty));
  const method = waysToPay(account).find((one) => one.paymentProfileId === paymentProfileId);
  const nextDay = new Date(next);
  return {
    id,
    status,
    frequency,
    subTotal,
    next,
    nextDates: [0, 1, 2].map((times) => noonIn(times * frequency * 7, nextDay)),
    adjustedNextDate: next,
    last: noonIn(-frequency * 7, nextDay),
    created_at: startedAt,
    updated_at: startedAt,
    last_canceled_at: canceledAt ?? null,
    minimum_cancel_date: next,
    can_cancel: status === 'active',
    pending_cancelation: subscription.pending === 'cancelation',
    channel: 'web',
    deleted: false,
    customer_id: account.profile.id,
    invoice_id: id * 10,
    payment_id: paymentProfileId,
    paymentProfile: method && profileRecord(account, method, now),
    shipping_address_id: addressId,
    address: account.addresses.find((address) => address.id === addressId),
    promos: appliedTo(subTotal, subscription.promotions),
    items,
    ...(subscription.tier && membershipFields(account, subscription, subscription.tier)),
  };
}

function membershipState({ credits, creditsEarned }: Account, subscription: Subscription | undefined) {
  const dormant = Boolean(subscription?.dormantUntil);
  const isActive = subscription?.status === 'active' || dormant;
  return {
    isActive,
    canCancel: isActive && !dormant,
    dormant,
    startDate: subscription?.startedAt,
    endDate: subscription?.dormantUntil ?? subscription?.next,
    customerPromoDetails: [],
    perkDetails: [],
    totalEarnedCredit: isActive ? creditsEarned : 0,
    totalUsedCredit: isActive ? creditsEarned - credits : 0,
    totalUsedPerks: isActive ? USED_PERKS : 0,
  };
}

/** All that a customer holds on a schedule. */
export function subscriptionsRecord(account: Account, now: Date) {
  const { subscriptions, credits, creditsEarned, rewardSpend, profile } = account;
  const ofTier = (tier: Tier) => subscriptions.find((one) => one.tier === tier);
  const record = (one: Subscription | undefined) => one && subscriptionRecord(account, one, now);
  const products = subscriptions.filter(({ tier }) => !tier);
  const active = products.filter(({ status }) => status !== 'canceled');
  const state = (tier: Tier) => membershipState(account, ofTier(tier));
  const proPlus = ofTier('proplus');
  return {
    active: active.map((one) => subscriptionRecord(account, one, now)),
    canceled: products
      .filter(({ status }) => status === 'canceled')
      .map((one) => subscriptionRecord(account, one, now)),
    plenivoPlusMembership: record(ofTier('plus')),
    plenivoProMembership: record(ofTier('pro')),
    plenivoProPlusMembership: record(proPlus),
    plenivoColorPlusMembership: record(ofTier('colorplus')),
    membershipDetails: {
      premier: membershipState(account, active[0]),
      plenivo: membershipState(account, undefined),
      plenivoPlus: state('plus'),
      colorPlus: state('colorplus'),
      plenivoPro: {
        ...state('pro'),
        usageWindow: { clientId: profile.id, ...rootsPerkUse(account, ofTier('pro'), now) },
      },
      plenivoProPlus: { ...state('proplus'), pendingDowngrade: proPlus?.pending === 'downgrade' },
      loyaltyDetails: {
        id: profile.id,
        customer_id: profile.id,
        loyalty_type_id: 1,
        spend_target: REWARD.spendTarget,
        credit_reward: REWARD.creditReward,
        current_spend: rewardSpend,
        total_spend: (creditsEarned / REWARD.creditReward) * REWARD.spendTarget + rewardSpend,
        total_credit: creditsEarned,
        balance_credit: credits,
        created_at: noonIn(-400, now),
        updated_at: noonIn(-5, now),
      },
    },
  };
}

/** A membership or subscription for its own screen: most salon memberships come in a form of their own. */
export function detailsRecord(account: Account, subscription: Subscription, now: Date) {
  const { id, tier, isOlderForm } = subscription;
  if (tier === 'pro' && !isOlderForm) return proDetails(account, subscription);
  if (tier === 'proplus' && !isOlderForm) return proPlusDetails(account, subscription, now);
  const record = subscriptionRecord(account, subscription, now);
  return {
    id,
    type: 'subscriptionLegacy' as const,
    subscription: record,
    paymentProfile: record.paymentProfile,
  };
}
