import { useOutcomeToast } from '@/components/Toast';
import type { SubscriptionPayment } from '@/data/api/operations/payment';
import { updatePaymentProfileForSubscriptions } from '@/data/requests/payment';
import { useAction } from '@/data/store/useAction';
import { useAnalytics } from '@/integrations/analytics';
import { confirm } from '@/platform/confirm';
import { strings } from '@/text/strings';

const texts = strings.PAYMENT_METHODS_SCREEN.RESOLVE_PAYMENT;

/** Lets another method pay subscriptions. `move` tells whether it does now; a failure is shown here. */
export function useMoveSubscriptions() {
  const { run, isRunning } = useAction(updatePaymentProfileForSubscriptions);
  const { trackEvent } = useAnalytics();
  const report = useOutcomeToast();

  async function move(payment: SubscriptionPayment, successMessage?: string) {
    if (!report(await run(payment), successMessage)) return false;
    trackEvent({ eventName: 'PAYMENT_SELECTED', properties: { type: payment.type } });
    return true;
  }
  return { move, isMoving: isRunning };
}

/** The move away from a method that failed. It sets the held shipments going, so the customer is asked first. */
export function useReplacePaymentMethod() {
  const { move, isMoving } = useMoveSubscriptions();

  async function replace(payment: SubscriptionPayment) {
    const question = { title: texts.confirmTitle, message: texts.confirmDescription };
    const isAgreed = await confirm({ ...question, no: strings.CANCEL, yes: strings.CONFIRM });
    return isAgreed && move(payment, texts.success);
  }
  return { replace, isMoving };
}
