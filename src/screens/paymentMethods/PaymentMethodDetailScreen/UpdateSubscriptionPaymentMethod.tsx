/*
 * Draws the sheet that opens when a method to be removed still pays for subscriptions. It lists
 * the items at stake, then offers the candidates as a choice, or only the way to a new method if
 * there are none. Choosing merely marks a candidate; the main button starts the move of all
 * subscriptions together. Once that succeeds the sheet closes itself and then tells its owner,
 * which may go on with the removal.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { PaymentMethodText } from '@/components/PaymentMethodText';
import { Text } from '@/components/Text';
import { Colors, spacing } from '@/components/tokens';
import type { PaymentProfileRecord } from '@/data/records/payment';
import { subscriptionIdsOf } from '@/data/selectors/paymentPredicates';
import { strings } from '@/text/strings';

import { AddPaymentMethodButton } from '../AddPaymentMethodButton';
import { MethodChoice } from '../MethodChoice';
import { MoveSubscriptionsSheet } from '../MoveSubscriptionsSheet';
import { useMoveSubscriptions } from '../useMoveSubscriptions';

const texts = strings.PAYMENT_METHODS_SCREEN.UPDATE_SUBSCRIPTION;

interface InUseProps {
  /**
   * The method to be removed; its subs supply both the list of items and the ids to move.
   */
  method: PaymentProfileRecord;
  /**
   * May be empty: the main button then adds a new method instead of confirming a choice.
   */
  candidates: PaymentProfileRecord[];
  /** It pays nothing any more. */
  onMoved: () => void;
  /**
   * Reached from the main button without candidates, otherwise from the extra button under the
   * list.
   */
  onAddNewPaymentMethod: () => void;
  /**
   * Called on cancelling and also after a successful move, before onMoved.
   */
  onClose: () => void;
}

/** Finds another method for the subscriptions of one that is to be removed. */
export function UpdateSubscriptionPaymentMethod({
  method,
  candidates,
  onMoved,
  onAddNewPaymentMethod,
  onClose,
}: InUseProps) {
  // Only the id is kept, so the choice survives when the store delivers new record objects for the
  // same methods.
  const [chosenId, setChosenId] = useState<number>();
  // Looked up anew in each render. If the chosen candidate drops out of the list, this becomes
  // undefined and the main button is disabled again, so a method that is gone can't be submitted.
  const chosen = candidates.find(({ paymentProfileId }) => paymentProfileId === chosenId);
  const { move, isMoving } = useMoveSubscriptions();
  const hasChoice = candidates.length > 0;

  // A move that fails returns early: the sheet stays open with its choice, ready for another try,
  // and the old method isn't reported as free. The ids are read from the method at the time of the
  // press.
  async function moveAll({ paymentProfileId, ccType }: PaymentProfileRecord) {
    if (!(await move({ paymentProfileId, type: ccType, subIds: subscriptionIdsOf(method) }))) return;
    // Closing comes before the report, because the owner may answer onMoved by replacing the
    // screen around this sheet.
    onClose();
    onMoved();
  }

  return (
    <MoveSubscriptionsSheet
      texts={texts}
      mainButton={
        hasChoice
          ? { title: texts.selectMethodButton, disabled: !chosen, onPress: () => chosen && moveAll(chosen) }
          : { title: texts.addNewMethodButton, onPress: onAddNewPaymentMethod }
      }
      closeTitle={strings.CANCEL}
      isMoving={isMoving}
      onClose={onClose}
    >
      {method.subs?.flatMap(({ id, items }) =>
        items.map((item) => (
          <Text key={`${id}-${item.id}`} type="P2" style={styles.item}>
            <Text type="P2_B">{item.product_name}</Text> {item.product_type_name}
          </Text>
        )),
      )}
      <Text style={styles.prompt}>{hasChoice ? texts.selectMethodTitle : texts.addNewMethodTitle}</Text>
      {candidates.map((candidate) => (
        <MethodChoice
          key={candidate.paymentProfileId}
          method={candidate}
          isChosen={candidate === chosen}
          onPress={() => setChosenId(candidate.paymentProfileId)}
        >
          <PaymentMethodText method={candidate} />
          {!!candidate.displayGoodThru && (
            <Text type="P2" color={Colors.textColor4} style={styles.expiry}>
              {candidate.displayGoodThru}
            </Text>
          )}
        </MethodChoice>
      ))}
      {hasChoice && (
        <AddPaymentMethodButton
          title={texts.addNewMethodButton}
          disabled={isMoving}
          onPress={onAddNewPaymentMethod}
        />
      )}
    </MoveSubscriptionsSheet>
  );
}

const styles = StyleSheet.create({
  item: { marginTop: spacing.lg },
  prompt: {
    marginTop: spacing['2xl'],
    paddingTop: spacing['2xl'],
    borderTopWidth: 1,
    borderColor: Colors.uiColor5,
  },
  expiry: { marginTop: spacing['4xs'], marginLeft: spacing['7xl'] },
});
