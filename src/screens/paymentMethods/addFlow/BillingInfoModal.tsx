import { StyleSheet, View } from 'react-native';

import { Loaded } from '@/components/Loaded';
import { useOutcomeToast } from '@/components/Toast';
import { testIds } from '@/components/testIds';
import type { BillingInfo } from '@/data/api/operations/payment';
import type { PaymentProfileRecord } from '@/data/records/payment';
import { addBillingInfo } from '@/data/requests/payment';
import { useAction } from '@/data/store/useAction';
import type { DropInResult } from '@/platform/cardDropIn';
import { useBillingStates } from '@/screens/addresses';
import { strings } from '@/text/strings';

import { PaymentSheet } from '../PaymentSheet';
import { useReplacePaymentMethod } from '../useMoveSubscriptions';

import { BillingInfoForm } from './BillingInfoForm';

const texts = strings.BILLING_INFO_MODAL;
const { RESOLVE_PAYMENT, paymentSuccess } = strings.PAYMENT_METHODS_SCREEN;

interface BillingInfoModalProps {
  entered: DropInResult;
  /** Move to the new method once it is saved and the customer agrees. */
  subscriptionsToUpdate: number[];
  /** With the new method, if it was saved. */
  onClose: (added?: PaymentProfileRecord) => void;
}

/** A card or account is only stored together with its billing address. */
export function BillingInfoModal({ entered, subscriptionsToUpdate: subIds, onClose }: BillingInfoModalProps) {
  const { request, states } = useBillingStates();
  const saving = useAction(addBillingInfo);
  const { replace } = useReplacePaymentMethod();
  const report = useOutcomeToast();
  const isReplacement = subIds.length > 0;
  // The nonce is good for one save.
  const isBusy = saving.isRunning || saving.outcome?.status === 'SUCCESS';

  async function save(address: BillingInfo['address']) {
    const { nonce, deviceData, type } = entered;
    const outcome = await saving.run({ is_default: true, address, nonce, deviceData, type });
    report(outcome, paymentSuccess);
    const { result } = outcome;
    if (!result) return;
    if (isReplacement) await replace({ paymentProfileId: result.paymentProfileId, subIds });
    onClose(result);
  }

  function giveUp() {
    report({ status: 'ERROR', error: texts.cardNotAddedToast });
    onClose();
  }

  return (
    <PaymentSheet
      isForm
      title={isReplacement ? RESOLVE_PAYMENT.title : texts.title}
      testID={testIds.BILLING_INFO_MODAL.modal}
      isBusy={isBusy}
      onClose={giveUp}
    >
      <View style={styles.room}>
        <Loaded request={request} data={states.length ? states : null}>
          {(known) => (
            <BillingInfoForm
              states={known}
              submitLabel={isReplacement ? RESOLVE_PAYMENT.buttonAddCard : texts.saveCardButton}
              isSaving={isBusy}
              onSubmit={save}
            />
          )}
        </Loaded>
      </View>
    </PaymentSheet>
  );
}

/** As high as the form, so that the sheet doesn't jump when that comes. */
const styles = StyleSheet.create({ room: { minHeight: 385 } });
