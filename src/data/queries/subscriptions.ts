import { operations } from '@/data/api/operations';
import type { LoyaltyInfo } from '@/data/api/operations/subscription';
import { unchecked } from '@/data/records/fields';
import { SubscriptionDetails, Subscriptions } from '@/data/records/subscription';

import { hasFailed, typedQuery } from './typedQuery';

const { subscription } = operations;

const useLoyalty = typedQuery(subscription.getLoyaltyInfo, unchecked<{ loyaltyInfo?: LoyaltyInfo }>());
const useNextShipment = typedQuery(
  subscription.getNextShipmentProductSubscription,
  unchecked<{ subscription?: { id: number; next: string } }>(),
);
const useDetails = typedQuery(subscription.getSubscriptionDetails, SubscriptionDetails);

/** The rewards balance, asked for each time that `shouldFetchData` turns on. */
export function useLoyaltyInfo({ shouldFetchData = false } = {}) {
  const { data, isFetching } = useLoyalty(undefined, { enabled: shouldFetchData });
  return { loyaltyInfo: data?.loyaltyInfo, isLoading: isFetching };
}

/** The subscription that is shipped next, asked for each time that the modal opens. */
export function useNextShipmentProductSubscription({ isModalVisible = false } = {}) {
  const { data, isFetching } = useNextShipment(undefined, { enabled: isModalVisible });
  return { productSubscription: data?.subscription, isLoading: isFetching };
}

const useAll = typedQuery(subscription.getSubscriptions, Subscriptions);

/** Everything that the customer holds, with the windows in which her perks can be used. */
export function useSubscriptions() {
  const { data, isLoading } = useAll();
  return { subscriptions: data, isLoadingSubscriptions: isLoading };
}

/** One subscription or membership, by its id or by the code that a link names. */
export function useSubscriptionDetails(asked: Parameters<typeof useDetails>[0]) {
  const query = useDetails(asked, {
    enabled: Boolean(asked.subscriptionId || asked.subscriptionCode),
  });
  const { data, error, isLoading, isFetching, refetch } = query;
  return {
    subscriptionDetails: data,
    error,
    isLoading: isLoading && !hasFailed(query),
    isFetching,
    refetchSubscriptionDetails: async () => void (await refetch()),
  };
}
