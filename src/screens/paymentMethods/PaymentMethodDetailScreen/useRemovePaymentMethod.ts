/*
 * Provides the two steps of removing a payment method, the question and the request, and leaves
 * their order to the caller. A successful request shows a toast and leaves the screen.
 */
import { useOutcomeToast } from '@/components/Toast';
import type { PaymentProfileRecord } from '@/data/records/payment';
import { disablePaymentProfile } from '@/data/requests/payment';
import { useAction } from '@/data/store/useAction';
import { useLeave } from '@/navigation/useLeave';
import { confirm } from '@/platform/confirm';
import { strings } from '@/text/strings';

const texts = strings.PAYMENT_METHODS_SCREEN.DELETE;

export function useRemovePaymentMethod({ paymentProfileId, ccType, ccNum = '' }: PaymentProfileRecord) {
  const leave = useLeave();
  const { run, isRunning, outcome } = useAction(disablePaymentProfile);
  const report = useOutcomeToast();

  // Only asks and resolves to the answer; nothing is removed here. Methods with a ccType are named
  // by their number, others get a general wording.
  const askToRemove = () =>
    confirm({
      title: texts.alertTitle,
      message: ccType
        ? strings.formatString(texts.alertCardDescription, ccNum)
        : texts.alertDefaultDescription,
      no: strings.CANCEL,
      yes: strings.REMOVE,
      isDestructive: true,
    });

  async function remove() {
    const success = ccType ? strings.formatString(texts.successCardToast, ccNum) : texts.successDefaultToast;
    if (report(await run({ paymentProfileId }), success)) leave();
  }
  // Stays true after success, so the caller doesn't draw the removed method again while the screen
  // is being left.
  return { askToRemove, remove, isRemoving: isRunning || outcome?.status === 'SUCCESS' };
}
