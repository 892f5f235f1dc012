import { operations } from '@/data/api/operations';
import { ProfileUpdate, UserData } from '@/data/records/customer';
import { setCustomerName } from '@/data/requests/session';
import { useAppDispatch } from '@/data/store/hooks';

import { queryCache } from './queryCache';
import { typedMutation, typedQuery } from './typedQuery';

const { getUserData, modifyUserData } = operations.customer;

const useUserDataQuery = typedQuery(getUserData, UserData, { staleTime: 120_000 });

export function useUserData() {
  const query = useUserDataQuery();
  return { query, userData: query.data };
}

const useProfileMutation = typedMutation(modifyUserData, ProfileUpdate, {
  renews: [getUserData],
  leavingWaits: true,
});

/** What was saved shows at once: in the greeting, and in a form that opens before the profile has been read anew. */
export function useUpdateCustomerData() {
  const dispatch = useAppDispatch();
  const { run, isRunning } = useProfileMutation();

  async function updateCustomerData(changes: Parameters<typeof run>[0]) {
    const outcome = await run(changes);
    if (outcome.status === 'SUCCESS') {
      const { firstName, lastName, phoneMobile, birthday } = outcome.result;
      dispatch(setCustomerName({ firstName, lastName }));
      queryCache.setQueriesData<UserData>(
        { queryKey: [getUserData.path] },
        (known) => known && { ...known, firstName, lastName, phoneMobile, birthday },
      );
    }
    return outcome;
  }
  return { updateCustomerData, isUpdateCustomerDataLoading: isRunning };
}
