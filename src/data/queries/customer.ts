import { operations } from '@/data/api/operations';
import { ProfileUpdate, UserData } from '@/data/records/customer';

import { typedMutation, typedQuery } from './typedQuery';

const useUserDataQuery = typedQuery(operations.customer.getUserData, UserData, { staleTime: 120_000 });

export function useUserData() {
  const { data, isLoading, refetch } = useUserDataQuery();
  return { userData: data, isLoadingUserData: isLoading, refetchUserData: refetch };
}

const useProfileMutation = typedMutation(operations.customer.modifyUserData, ProfileUpdate);

/** Nothing is refreshed afterwards: who shows the profile asks for it again. */
export function useUpdateCustomerData() {
  const { run, isRunning } = useProfileMutation();
  return { updateCustomerData: run, isUpdateCustomerDataLoading: isRunning };
}
