import { useOutcomeToast } from '@/components/Toast';
import type { PaymentProfileRecord } from '@/data/records/payment';
import { updateSubscription } from '@/data/requests/subscription';
import { useAction } from '@/data/store/useAction';
import { go } from '@/navigation/go';
import { leavePicker } from '@/navigation/leavePicker';
import type { Id } from '@/navigation/parameters';
import { PAYMENT_METHODS_SCREEN } from '@/navigation/routes';

interface PaidSubscription {
  subscriptionId?: Id | null;
  /** What pays it now. */
  paymentProfileId?: Id | null;
  /** Without it a success shows no toast. A failure always does. */
  successMessage?: string;
  onChanged?: () => void;
}

/** Lets the customer choose what pays a subscription or a membership, and saves her choice. */
export function useChangePaymentMethod({
  subscriptionId,
  paymentProfileId,
  successMessage,
  onChanged,
}: PaidSubscription) {
  const update = useAction(updateSubscription);
  const report = useOutcomeToast();

  const payWith = async (profile: PaymentProfileRecord) => {
    if (!subscriptionId) return;
    const outcome = await update.run({ subscriptionId, changes: { payment_id: profile.paymentProfileId } });
    if (report(outcome, successMessage)) onChanged?.();
  };
  return {
    changePaymentMethod: () =>
      go(PAYMENT_METHODS_SCREEN, {
        selectedPaymentId: paymentProfileId,
        onPaymentProfileSelected: (profile) => leavePicker(() => payWith(profile)),
      }),
    isChangingPaymentMethod: update.isRunning,
  };
}
