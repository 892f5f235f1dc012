import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { Button } from '@/components/Button';
import { PaymentMethodText } from '@/components/PaymentMethodText';
import { Text } from '@/components/Text';
import { Colors, spacing } from '@/components/tokens';
import type { PaymentProfileRecord } from '@/data/records/payment';
import { subscriptionIdsOf } from '@/data/selectors/paymentPredicates';
import { strings } from '@/text/strings';

import { AddPaymentMethodButton } from '../AddPaymentMethodButton';
import { MethodChoice } from '../MethodChoice';
import { PaymentSheet } from '../PaymentSheet';
import { useMoveSubscriptions } from '../useMoveSubscriptions';

const texts = strings.PAYMENT_METHODS_SCREEN.UPDATE_SUBSCRIPTION;

interface InUseProps {
  method: PaymentProfileRecord;
  candidates: PaymentProfileRecord[];
  /** It pays nothing any more. */
  onMoved: () => void;
  onAddNewPaymentMethod: () => void;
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
  const [chosenId, setChosenId] = useState<number>();
  const chosen = candidates.find(({ paymentProfileId }) => paymentProfileId === chosenId);
  const { move, isMoving } = useMoveSubscriptions();
  const hasChoice = candidates.length > 0;

  async function moveAll({ paymentProfileId, ccType }: PaymentProfileRecord) {
    if (!(await move({ paymentProfileId, type: ccType, subIds: subscriptionIdsOf(method) }))) return;
    onClose();
    onMoved();
  }

  return (
    <PaymentSheet
      title={texts.title}
      isBusy={isMoving}
      onClose={onClose}
      footer={
        <>
          {hasChoice ? (
            <Button
              large
              title={isMoving ? strings.COMMON.loading : texts.selectMethodButton}
              disabled={!chosen}
              onPress={() => chosen && moveAll(chosen)}
            />
          ) : (
            <Button large title={texts.addNewMethodButton} onPress={onAddNewPaymentMethod} />
          )}
          <Button large secondary title={strings.CANCEL} disabled={isMoving} onPress={onClose} />
        </>
      }
    >
      <Text>{texts.description}</Text>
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
    </PaymentSheet>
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
