import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Loader } from '@/components/Loader';
import { PaymentDetailsPromo } from '@/components/PaymentDetails';
import { useOutcomeToast } from '@/components/Toast';
import { Colors } from '@/components/tokens';
import type { StoredSubscription } from '@/data/records/storedSubscription';
import { addSubscriptionPromoCode, removeSubscriptionPromoCode } from '@/data/requests/subscription';
import { useAction } from '@/data/store/useAction';
import { strings } from '@/text/strings';

export function ShipmentPromos({
  subscription: { id: subscriptionId, promos },
}: {
  subscription: StoredSubscription;
}) {
  const add = useAction(addSubscriptionPromoCode);
  const remove = useAction(removeSubscriptionPromoCode);
  const report = useOutcomeToast();
  // The field is emptied by a code that was taken, and keeps any other for the next try.
  const [codesTaken, setCodesTaken] = useState(0);

  const submit = async (promoCode: string) => {
    if (report(await add.run({ subscriptionId, promoCode }), strings.COMMON.promoToastAdded))
      setCodesTaken(codesTaken + 1);
  };
  return (
    <View>
      <View aria-hidden={add.isRunning}>
        <PaymentDetailsPromo
          key={codesTaken}
          appliedPromos={promos}
          onSubmitPromo={(_, promoCode) => submit(promoCode)}
          onDeletePromo={async (promoId) =>
            report(await remove.run({ subscriptionId, promoId }), strings.COMMON.promoToastRemoved)
          }
        />
      </View>
      {add.isRunning && <Loader backgroundColor={Colors.uiColor1} style={StyleSheet.absoluteFill} />}
    </View>
  );
}
