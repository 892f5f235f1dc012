import { usePermissionModal } from '@/components/PermissionModal';
import { useOutcomeToast } from '@/components/Toast';
import type { SubscriptionChange } from '@/data/api/operations/subscription';
import { updateSubscription } from '@/data/requests/subscription';
import { useAction } from '@/data/store/useAction';

/** Saves a change of frequency, address or status and tells how that ended. The function answers whether it was saved. */
export function useSubscriptionUpdate(subscriptionId: number) {
  const { run } = useAction(updateSubscription);
  const report = useOutcomeToast();
  const { requestPermission } = usePermissionModal();

  return async (changes: SubscriptionChange['changes'], successMessage: string) => {
    const isSaved = report(await run({ subscriptionId, changes }), successMessage);
    if (isSaved) requestPermission('PUSH_NOTIFICATIONS');
    return isSaved;
  };
}
