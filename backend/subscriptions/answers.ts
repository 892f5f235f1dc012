import { REWARD } from '../dashboard/rewards';
import { membershipOf } from '../memberships/answers';
import { downgrade } from '../memberships/changes';
import { membershipPrice, proDetails } from '../memberships/records';
import { memberships } from '../memberships/tiers';
import { product, productWithId } from '../products/catalogue';
import type { AnswersOf, Call } from '../server/answer';
import { ApiError } from '../server/answer';
import { ownPaymentMethod, ownSubscription } from '../server/own';
import { addToBag, bagOf, quantity } from '../shop/bag';
import { withPromotion } from '../shop/promotions';
import { settleOpenVisits } from '../visits/benefits';

import type { Subscription } from './demo';
import { isChosenToRecur, isLeaflet } from './lines';
import { detailsRecord, subscriptionRecord, subscriptionsRecord } from './records';

const MOST_DAYS_AHEAD = 90;
const REWARD_RULE = { credit_reward: REWARD.creditReward, spend_target: REWARD.spendTarget };

export function frequencyFrom(weeks: unknown) {
  const number = Number(weeks);
  if (Number.isInteger(number) && number >= 1 && number <= 52) return number;
  throw new ApiError(400, 'INVALID_FREQUENCY', 'Please choose another frequency.');
}

function known(productId: unknown) {
  const item = productWithId(productId);
  if (!item) throw new ApiError(404, 'PRODUCT_NOT_FOUND', 'This product is not available.');
  return item;
}

/** Holidays of the year ahead on which nothing is shipped. */
const closedDays = (now: Date) =>
  [now.getUTCFullYear(), now.getUTCFullYear() + 1].flatMap((year) =>
    ['01-01', '07-04', '12-25'].map((day) => `${year}-${day}T12:00:00Z`),
  );

function nextShipment(day: unknown, now: Date) {
  const next = `${String(day).slice(0, 10)}T12:00:00Z`;
  const date = new Date(next).getTime();
  const isPossible =
    date > now.getTime() && date < now.getTime() + (MOST_DAYS_AHEAD + 1) * 24 * 60 * 60 * 1000;
  if (isPossible && !closedDays(now).includes(next)) return next;
  throw new ApiError(400, 'INVALID_DATE', 'Please choose another date.');
}

const CHANGES: Record<string, (subscription: Subscription, value: any, call: Call) => void> = {
  payment_id: (subscription, id, { account }) => {
    subscription.paymentProfileId = ownPaymentMethod(account, id).paymentProfileId;
  },
  frequency: (subscription, weeks) => {
    subscription.frequency = frequencyFrom(weeks);
  },
  shipping_address_id: (subscription, id, { account }) => {
    const address = account.addresses.find((one) => one.id === Number(id));
    if (!address) throw new ApiError(404, 'NOT_FOUND', 'There is no such address.');
    subscription.addressId = address.id;
  },
  status: (subscription, status) => {
    if (status === 'active') Object.assign(subscription, { status, canceledAt: undefined });
  },
  next: (subscription, day, { world }) => {
    subscription.next = nextShipment(day, world.now());
  },
  products: (subscription, products) => {
    if (!Array.isArray(products) || !products.length) {
      throw new ApiError(400, 'BAD_REQUEST', 'A subscription needs a product.');
    }
    const recurring = products.map((line, index) => ({
      code: known(line.product_id).code,
      qty: quantity(line.qty),
      isAttachment: line.isAttachment ?? index > 0,
      attachedToSubscription: true,
    }));
    // The list tells only of what the customer has chosen to come again.
    const untouched = subscription.lines.filter((line) => !isChosenToRecur(line));
    subscription.lines = [...recurring, ...untouched];
  },
};

/** Changes one of the customer's subscriptions, wholly or not at all, and answers with what it has become. */
const edited = (edit: (subscription: Subscription, call: Call) => void) => (call: Call) => {
  const subscription = ownSubscription(call.account, call.sent.subscriptionId);
  const changed = structuredClone(subscription);
  edit(changed, call);
  Object.assign(subscription, changed);
  return subscriptionRecord(call.account, subscription, call.world.now());
};

function oneTimeLineOf({ lines }: Subscription, productId: unknown) {
  const { code } = known(productId);
  const line = lines.find((one) => one.code === code && !one.attachedToSubscription);
  if (!line) throw new ApiError(404, 'NOT_FOUND', 'This item is no longer in your shipment.');
  return line;
}

export const subscriptionAnswers: AnswersOf<'subscription'> = {
  '/getSubscriptions': ({ account, world }) => subscriptionsRecord(account, world.now()),
  '/getSubscriptionById': ({ account, world, sent }) =>
    subscriptionRecord(account, ownSubscription(account, sent.subscriptionId), world.now()),
  '/getPostponeDates': ({ account, world, sent }) => {
    ownSubscription(account, sent.subscriptionId);
    return { closeDates: closedDays(world.now()), maxSkipDays: MOST_DAYS_AHEAD };
  },
  '/shipRefillWithCart': ({ account, sent }) => {
    const subscription = ownSubscription(account, sent.subscriptionId);
    const bag = bagOf(account);
    bag.lines = bag.lines.filter(({ refillOf }) => refillOf !== subscription.id);
    bag.promotions = [...new Set([...bag.promotions, ...subscription.promotions])];
    bag.useCredits ||= subscription.useCredits;
    for (const { code, qty, attachedToSubscription } of subscription.lines.filter(
      (line) => !isLeaflet(line),
    )) {
      const frequency = attachedToSubscription ? subscription.frequency : 0;
      addToBag(bag, { code, qty, frequency, refillOf: subscription.id });
    }
  },
  '/updateSubscription': edited((subscription, call) => {
    for (const [name, value] of Object.entries(call.sent.changes ?? {})) {
      if (Object.hasOwn(CHANGES, name)) CHANGES[name]!(subscription, value, call);
    }
  }),
  '/updateRefillCartItemQty': edited((subscription, { sent }) => {
    oneTimeLineOf(subscription, sent.product_id).qty = quantity(sent.qty);
  }),
  '/removeRefillCartItem': edited((subscription, { sent }) => {
    const line = oneTimeLineOf(subscription, sent.product_id);
    subscription.lines = subscription.lines.filter((one) => one !== line);
  }),
  '/updateSubscriptionColor': ({ account, sent }) => {
    const subscription = ownSubscription(account, sent.subscriptionId);
    const { code, product_type } = known(sent.productId);
    const line = subscription.lines.find((one) => product(one.code).product_type === product_type);
    if (!line) throw new ApiError(409, 'OTHER_TYPE', 'This subscription holds another kind of product.');
    line.code = code;
  },
  '/addSubscriptionPromoCode': edited((subscription, { sent }) => {
    subscription.promotions = withPromotion(subscription.promotions, sent.promoCode);
  }),
  '/removeSubscriptionPromoCode': edited((subscription, { sent }) => {
    subscription.promotions = subscription.promotions.filter((id) => id !== Number(sent.promoId));
  }),
  '/reactivateSubscription': ({ account, world, sent }) => {
    const subscription = ownSubscription(account, sent.subscriptionId);
    subscription.status = 'active';
    subscription.pending = undefined;
    subscription.canceledAt = subscription.dormantUntil = undefined;
    settleOpenVisits(account);
    return subscriptionRecord(account, subscription, world.now());
  },
  '/downgradeMembership': ({ account }) => {
    const downgraded = downgrade(membershipOf(account, 'proplus'));
    settleOpenVisits(account);
    return downgraded;
  },
  '/getPvPlusInterstitialData': () => ({
    loyaltyPrograms: { plenivoPlus: REWARD_RULE, premier: REWARD_RULE },
    pvPlusProduct: { product: { price: membershipPrice('plus') } },
  }),
  '/getSubscriptionRenewalWithCredits': ({ account }) => ({
    isRenewSubscriptionWithCreditsEnabled: account.renewsWithCredits,
  }),
  '/setSubscriptionRenewalWithCredits': ({ account, sent }) => {
    account.renewsWithCredits = sent.enableRenewSubscriptionWithCredits === true;
  },
  '/setUseRewardsCreditsForRefillCart': ({ account, sent }) => {
    ownSubscription(account, sent.subscriptionId).useCredits = sent.useCredits === true;
  },
  '/getLoyaltyInfo': ({ account }) => ({ loyaltyInfo: { balanceCredit: account.credits } }),
  '/getNextShipmentProductSubscription': ({ account }) => {
    const [soonest] = account.subscriptions
      .filter(({ tier, status }) => !tier && status === 'active')
      .sort((one, other) => one.next.localeCompare(other.next));
    return { subscription: soonest && { id: soonest.id, next: soonest.next } };
  },
  '/getSubscriptionDetails': ({ account, world, sent: { subscriptionId, subscriptionCode } }) => {
    const switching = account.subscriptions.find(
      ({ tier, pending }) => tier === 'proplus' && pending === 'downgrade',
    );
    if (switching && !subscriptionId && subscriptionCode === memberships.pro.linkCode)
      return proDetails(account, switching);
    const id =
      subscriptionId ??
      account.subscriptions.find(({ tier }) => tier && memberships[tier].linkCode === subscriptionCode)?.id;
    return detailsRecord(account, ownSubscription(account, id), world.now());
  },
};
