/*
 * Lets the customer tick any number of her linked subscriptions and have them paid by `method`.
 * The ticked ids live in `subIds`; the sheet's main button hands them to `move`, together with the
 * profile id of the method. If that succeeds, the sheet closes and the caller gets the ids. If it
 * fails, the sheet stays open with the ticks kept.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';

import { RadioButton } from '@/components/RadioButton';
import { Text } from '@/components/Text';
import { spacing } from '@/components/tokens';
import type { PaymentProfileRecord } from '@/data/records/payment';
import { linkedSubscriptionsSelector } from '@/data/selectors/account';
import { mainItemOf } from '@/data/selectors/paymentPredicates';
import { strings } from '@/text/strings';

import { MoveSubscriptionsSheet } from '../MoveSubscriptionsSheet';
import { useMoveSubscriptions } from '../useMoveSubscriptions';

const texts = strings.PAYMENT_METHODS_SCREEN.UPDATE_RECURRING_PAYMENTS;

interface UpdateSubscriptionsModalProps {
  /** Was just saved. */
  method: PaymentProfileRecord;
  /**
   * Called after `onClose`, with the ids just moved. A refusal or a failed move doesn't lead here.
   */
  onMoved?: (subIds: number[]) => void;
  onClose: () => void;
}

/** Offers a new method for any of the customer's subscriptions. */
export function UpdateSubscriptionsModal({ method, onMoved, onClose }: UpdateSubscriptionsModalProps) {
  const subscriptions = useSelector(linkedSubscriptionsSelector);
  const [subIds, setSubIds] = useState<number[]>([]);
  const { move, isMoving } = useMoveSubscriptions();

  // The radio buttons work as checkboxes, so a second tap takes an id out again. With [4, 7]
  // ticked, a tap on 4 gives [7] and a tap on 9 gives [4, 7, 9].
  const toggle = (id: number) =>
    setSubIds(subIds.includes(id) ? subIds.filter((each) => each !== id) : [...subIds, id]);

  async function moveChosen() {
    // The hook has already shown the failure, so nothing is reported here.
    if (!(await move({ paymentProfileId: method.paymentProfileId, subIds }))) return;
    onClose();
    onMoved?.(subIds);
  }

  return (
    <MoveSubscriptionsSheet
      texts={texts}
      mainButton={{ title: texts.confirmButton, disabled: subIds.length === 0, onPress: moveChosen }}
      closeTitle={texts.notNow}
      isMoving={isMoving}
      onClose={onClose}
    >
      {subscriptions.map((subscription) => {
        // A subscription without a main item, or an item without these names, gets empty texts, so
        // the row never reads "undefined".
        const { product_type_name: type = '', product_name: name = '' } = mainItemOf(subscription) ?? {};
        return (
          <RadioButton
            key={subscription.id}
            active={subIds.includes(subscription.id)}
            label={`${type} (${name})`}
            style={styles.row}
            onValueChange={() => toggle(subscription.id)}
          >
            <Text style={styles.name}>
              <Text type="P1_B">{type}</Text> ({name})
            </Text>
          </RadioButton>
        );
      })}
    </MoveSubscriptionsSheet>
  );
}

const styles = StyleSheet.create({
  row: { marginTop: spacing.xs },
  name: { flex: 1, marginLeft: spacing['4xs'] },
});
