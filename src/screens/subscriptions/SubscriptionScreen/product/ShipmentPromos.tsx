import { StyleSheet } from 'react-native';

import { Loader } from '@/components/Loader';
import { PaymentDetailsPromo } from '@/components/PaymentDetails';
import { useOutcomeToast } from '@/components/Toast';
import { spacing } from '@/components/tokens';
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

  if (add.isRunning) return <Loader style={styles.loader} />;
  return (
    <PaymentDetailsPromo
      appliedPromos={promos}
      onSubmitPromo={async (_, promoCode) =>
        report(await add.run({ subscriptionId, promoCode }), strings.COMMON.promoToastAdded)
      }
      onDeletePromo={async (promoId) =>
        report(await remove.run({ subscriptionId, promoId }), strings.COMMON.promoToastRemoved)
      }
    />
  );
}

const styles = StyleSheet.create({ loader: { paddingVertical: spacing.sm } });
