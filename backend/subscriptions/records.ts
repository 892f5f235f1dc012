import type { Account } from '../customers/accounts';
import { memberships } from '../memberships/tiers';
import type { Tier } from '../memberships/tiers';
import { profileRecord } from '../payments/records';
import { lineProduct, product } from '../products/catalogue';
import { noonIn } from '../server/days';
import { sumOf } from '../server/money';
import { appliedTo } from '../shop/promotions';

import type { Subscription } from './demo';

const REWARDS = { spendTarget: 100, reward: 10, spent: 62.5 };
const LOYALTY = { earned: 45, usedPerks: 58.85 };
export const membershipPrice = (tier: Tier) => product(memberships[tier].code).price;

function itemRecord({ frequency }: Subscription, line: Subscription['lines'][number]) {
  const item = product(line.code);
  const comesAgain = !line.isAttachment || line.attachedToSubscription;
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
  const method = account.paymentMethods.find((one) => one.paymentProfileId === paymentProfileId);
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

function membershipFields(account: Account, { next, status, pending, locationId }: Subscription, tier: Tier) {
  const { perks, savings } = memberships[tier];
  return {
    perks: tier === 'plus' ? { directMembershipData: { end_date: next } } : perks,
    newPerks: perks,
    membershipDetails: {
      isActive: status === 'active',
      endDate: next,
      totalUsedPerks: sumOf(savings.map(({ total }) => total)),
      totalEarnedCredit: LOYALTY.earned,
      totalUsedCredit: LOYALTY.earned - account.credits,
      perkDetails: savings.map((saving) => ({ ...saving, shortDisplayName: saving.name })),
    },
    loyalty: { balance_credit: account.credits, total_credit: LOYALTY.earned },
    isGrandfathered: false,
    isPendingDowngrade: pending === 'downgrade',
    isPendingPause: pending === 'pause',
    downgradeData:
      tier === 'colorplus'
        ? { subName: 'PLUS', subType: 'plenivo-plus', price: membershipPrice('plus') }
        : { price: membershipPrice('pro') },
    pauseData: { pauseStart: next, frequency: 4, maxCyclePauseCount: 2 },
    upgradeData: { delta: membershipPrice('proplus') - membershipPrice('pro') },
    locationId,
  };
}

function membershipState(subscription: Subscription | undefined, credits: number) {
  const isActive = subscription?.status === 'active';
  return {
    isActive,
    canCancel: isActive,
    dormant: false,
    startDate: subscription?.startedAt,
    endDate: subscription?.next,
    customerPromoDetails: [],
    perkDetails: [],
    totalEarnedCredit: isActive ? LOYALTY.earned : 0,
    totalUsedCredit: isActive ? LOYALTY.earned - credits : 0,
    totalUsedPerks: isActive ? LOYALTY.usedPerks : 0,
  };
}

/** All that a customer holds on a schedule. */
export function subscriptionsRecord(account: Account, now: Date) {
  const { subscriptions, credits, profile } = account;
  const ofTier = (tier: Tier) => subscriptions.find((one) => one.tier === tier);
  const record = (one: Subscription | undefined) => one && subscriptionRecord(account, one, now);
  const products = subscriptions.filter(({ tier }) => !tier);
  const active = products.filter(({ status }) => status !== 'canceled');
  const state = (tier: Tier) => membershipState(ofTier(tier), credits);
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
      premier: membershipState(active[0], credits),
      plenivo: membershipState(undefined, credits),
      plenivoPlus: state('plus'),
      colorPlus: state('colorplus'),
      plenivoPro: { ...state('pro'), usageWindow: { clientId: profile.id, windows: [] } },
      plenivoProPlus: { ...state('proplus'), pendingDowngrade: proPlus?.pending === 'downgrade' },
      loyaltyDetails: {
        id: profile.id,
        customer_id: profile.id,
        loyalty_type_id: 1,
        spend_target: REWARDS.spendTarget,
        credit_reward: REWARDS.reward,
        current_spend: REWARDS.spent,
        total_spend: REWARDS.spent + 400,
        total_credit: LOYALTY.earned,
        balance_credit: credits,
        created_at: noonIn(-400, now),
        updated_at: noonIn(-5, now),
      },
    },
  };
}

/** A membership or subscription for its own screen: salon memberships come in a form of their own. */
export function detailsRecord(account: Account, subscription: Subscription, now: Date) {
  const { id, tier, next, status, pending, locationId } = subscription;
  const method = account.paymentMethods.find(
    ({ paymentProfileId }) => paymentProfileId === subscription.paymentProfileId,
  );
  if (!tier || tier === 'plus' || tier === 'colorplus') {
    const record = subscriptionRecord(account, subscription, now);
    return {
      id,
      type: 'subscriptionLegacy' as const,
      subscription: record,
      paymentProfile: record.paymentProfile,
    };
  }

  const { perks } = memberships[tier];
  const isActive = status === 'active';
  const billingInfo = {
    paymentProfileId: subscription.paymentProfileId,
    isChangePaymentProfileAvailable: isActive,
    cardBrand: method?.ccType ?? method?.displayName ?? '',
    cardLastDigits: method?.ccNum ?? '',
    nextBillingDate: next,
  };
  const reactivate = { isAvailable: !isActive || pending === 'cancelation' };
  if (tier === 'pro') {
    return {
      id,
      type: 'plenivoPro' as const,
      locationId: locationId ?? 0,
      perks: perks.map(perkRecord),
      billingInfo,
      pvProPlusUpgrade: {
        isAvailable: isActive,
        price: membershipPrice('proplus') - membershipPrice('pro'),
        currentMembershipPrice: membershipPrice('pro'),
      },
      reactivate,
    };
  }
  return {
    id,
    type: 'plenivoProPlus' as const,
    perks: perks.map(perkRecord),
    expiresAt: next,
    billingInfo: { ...billingInfo, paymentGateway: method?.paymentGateway ?? '' },
    downgrade:
      isActive && !pending
        ? {
            isAvailable: true as const,
            isPending: false,
            pvProPlusPrice: membershipPrice('proplus'),
            pvProPrice: membershipPrice('pro'),
          }
        : { isAvailable: false as const, isPending: pending === 'downgrade' },
    pause: {
      isPending: pending === 'pause',
      isPaused: false,
      isAvailable: isActive && !pending,
      startsAt: next,
      endsAt: noonIn(28, new Date(next)),
      bulletPoints: [
        'You can pause for one or two billing cycles.',
        'Your perks rest while you pause.',
        'Your membership resumes by itself.',
      ],
      topText: '',
      bottomText: '',
      dashboardBoxText: '',
      frequency: 4,
      maxCyclePauseCount: 2,
    },
    reactivate,
  };
}

function perkRecord({ title, subtitle, cta, footer }: (typeof memberships)[Tier]['perks'][number]) {
  return {
    title,
    subtitle,
    footer,
    cta: cta && { showFreePerkModal: false, ...cta, title: cta.title ?? '' },
  };
}
