/*
 * Draws the sheet that finds a working method for the subscriptions of a failed one. A press on a
 * candidate marks it, and the main button then moves all subscriptions in one request. The sheet
 * closes only once that has succeeded. Adding a new method is left to the parent, which is also
 * the one to take this sheet away.
 */
import { useState } from 'react';

import { PaymentMethodText } from '@/components/PaymentMethodText';
import type { PaymentProfileRecord } from '@/data/records/payment';
import { subscriptionIdsOf } from '@/data/selectors/paymentPredicates';
import { strings } from '@/text/strings';

import { AddPaymentMethodButton } from '../AddPaymentMethodButton';
import { MethodChoice } from '../MethodChoice';
import { MoveSubscriptionsSheet } from '../MoveSubscriptionsSheet';
import { useReplacePaymentMethod } from '../useMoveSubscriptions';

const texts = strings.PAYMENT_METHODS_SCREEN.RESOLVE_PAYMENT;

interface ReplacePaymentMethodProps {
  /** Declined or expired. */
  method: PaymentProfileRecord;
  /**
   * The methods that can take over. The way to add another stands below them in any case.
   */
  candidates: PaymentProfileRecord[];
  onAddNewPaymentMethod: () => void;
  onClose: () => void;
}

/** Moves all subscriptions off a method that no longer works. */
export function ReplacePaymentMethod({
  method,
  candidates,
  onAddNewPaymentMethod,
  onClose,
}: ReplacePaymentMethodProps) {
  // Nothing is chosen at first, so the main button stays disabled until a candidate is pressed.
  const [chosenId, setChosenId] = useState<number>();
  const { replace, isMoving } = useReplacePaymentMethod();

  async function update() {
    // Keeps a second press from starting another move during the first, and assures the compiler
    // that there is an id.
    if (chosenId === undefined || isMoving) return;
    // After a failure the sheet stays open and the choice is kept, so the customer can try again
    // or pick another.
    if (await replace({ paymentProfileId: chosenId, subIds: subscriptionIdsOf(method) })) onClose();
  }

  return (
    <MoveSubscriptionsSheet
      texts={texts}
      mainButton={{ title: texts.button, secondary: true, disabled: chosenId === undefined, onPress: update }}
      isMoving={isMoving}
      onClose={onClose}
    >
      {candidates.map((candidate) => (
        <MethodChoice
          key={candidate.paymentProfileId}
          method={candidate}
          isChosen={candidate.paymentProfileId === chosenId}
          onPress={() => setChosenId(candidate.paymentProfileId)}
        >
          <PaymentMethodText method={candidate} linkedCount={candidate.subs?.length} />
        </MethodChoice>
      ))}
      <AddPaymentMethodButton disabled={isMoving} onPress={onAddNewPaymentMethod} />
    </MoveSubscriptionsSheet>
  );
}
