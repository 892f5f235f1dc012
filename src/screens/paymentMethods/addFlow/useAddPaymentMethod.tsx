import { useEffect, useRef, useState } from 'react';
import { useSelector } from 'react-redux';

import { useOutcomeToast } from '@/components/Toast';
import type { PaymentProfileRecord } from '@/data/records/payment';
import { addPaymentMethod } from '@/data/requests/payment';
import { linkedSubscriptionsSelector } from '@/data/selectors/account';
import { useAction } from '@/data/store/useAction';
import { useAnalytics } from '@/integrations/analytics';
import type { DropInResult } from '@/platform/cardDropIn';
import { UntilClosed } from '@/platform/window';

import { BillingInfoModal } from './BillingInfoModal';
import { UpdateSubscriptionsModal } from './UpdateSubscriptionsModal';

type Step =
  | { name: 'billing'; entered: DropInResult; subIds: number[] }
  | { name: 'offer'; added: PaymentProfileRecord };

interface AddFlow {
  isPaypalActive?: boolean;
  /** Whether the new method is offered for the customer's subscriptions. */
  offersUpdate: boolean;
  /** The customer gave up, or `added` is saved. */
  onEnd?: (added?: PaymentProfileRecord) => void;
  /** She took the offer for these subscriptions. */
  onMoved?: (subIds: number[]) => void;
}

/**
 * The one way to a new payment method: the card, its billing address, then what it is to pay. The screen draws `sheet`.
 * What was entered is as good as the card itself, and lives only here.
 */
export function useAddPaymentMethod({ isPaypalActive, offersUpdate, onEnd, onMoved }: AddFlow) {
  const [step, setStep] = useState<Step>();
  const dropIn = useAction(addPaymentMethod);
  const hasSubscriptions = useSelector(linkedSubscriptionsSelector).length > 0;
  const { trackEvent } = useAnalytics();
  const report = useOutcomeToast();
  const asking = useRef<AbortController>(undefined);
  useEffect(() => {
    const controller = (asking.current = new AbortController());
    // Once the screen has gone, nobody is there to save the card.
    return () => controller.abort();
  }, []);

  /** `subIds`: subscriptions whose method has failed. The new one takes them over. */
  async function start(subIds: number[] = []) {
    const signal = asking.current?.signal;
    const { status, result, error } = await dropIn.run({ isPaypalActive, signal });
    if (signal?.aborted) return;
    if (status === 'ERROR') return void report({ status, error });
    if (status === 'NOT_STARTED') return onEnd?.();
    trackEvent({
      eventName: 'PAYMENT_INFO_ADDED',
      properties: { paymentType: result.type, isWhileVideoConsultation: false },
    });
    setStep({ name: 'billing', entered: result, subIds });
  }

  function endBilling(subIds: number[], added?: PaymentProfileRecord) {
    const isOffered = added && offersUpdate && subIds.length === 0 && hasSubscriptions;
    setStep(isOffered ? { name: 'offer', added } : undefined);
    onEnd?.(added);
  }

  const sheet = (
    <UntilClosed>
      {step?.name === 'billing' ? (
        <BillingInfoModal
          entered={step.entered}
          subscriptionsToUpdate={step.subIds}
          onClose={(added) => endBilling(step.subIds, added)}
        />
      ) : (
        step && (
          <UpdateSubscriptionsModal
            method={step.added}
            onMoved={onMoved}
            onClose={() => setStep(undefined)}
          />
        )
      )}
    </UntilClosed>
  );
  return { start, isStarting: dropIn.isRunning, sheet };
}
