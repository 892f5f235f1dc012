/*
 * Shows one payment method and lets the customer remove it. The screen looks the method up in the
 * store by the route's id and passes it to Detail, which asks for confirmation and then takes one
 * of two ways. A method without subscriptions is removed at once; otherwise a sheet opens where
 * they move to another method or a new one is added. Both ways end in the same remove, and while
 * that runs a loader takes the place of the screen.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';

import { Button } from '@/components/Button';
import { ErrorScreen } from '@/components/ErrorScreen';
import { Loader } from '@/components/Loader';
import { Screen } from '@/components/Screen';
import { spacing } from '@/components/tokens';
import type { PaymentProfileRecord } from '@/data/records/payment';
import { listedPaymentMethodsSelector } from '@/data/selectors/account';
import { replacementsFor, subscriptionIdsOf } from '@/data/selectors/paymentPredicates';
import type { ScreenProps } from '@/navigation/parameters';
import { PAYMENT_METHOD_DETAIL } from '@/navigation/routes';
import { strings } from '@/text/strings';

import { useAddPaymentMethod } from '../addFlow/useAddPaymentMethod';

import { MethodFacts } from './MethodFacts';
import { UpdateSubscriptionPaymentMethod } from './UpdateSubscriptionPaymentMethod';
import { useRemovePaymentMethod } from './useRemovePaymentMethod';

export function PaymentMethodDetailScreen({ route }: ScreenProps<typeof PAYMENT_METHOD_DETAIL>) {
  const methods = useSelector(listedPaymentMethodsSelector);
  // Number lets an id that arrives as text match under ===: "42" finds 42. An id that is no number
  // becomes NaN, which equals nothing, so the lookup fails.
  const stored = methods.find((each) => each.paymentProfileId === Number(route.params.paymentProfileId));
  // A removed method is still drawn while its screen slides away.
  const [opened] = useState(stored);
  // The stored record wins, so changes in the store show up here. The kept one is what the first
  // render found; if that was nothing and nothing turns up later, the error screen is drawn.
  const method = stored ?? opened;
  return method ? <Detail method={method} methods={methods} /> : <ErrorScreen />;
}

/** A method that pays subscriptions is removed only after all of them have moved. */
function Detail({ method, methods }: { method: PaymentProfileRecord; methods: PaymentProfileRecord[] }) {
  const [isInUseShown, setInUseShown] = useState(false);
  const { askToRemove, remove, isRemoving } = useRemovePaymentMethod(method);
  const subIds = subscriptionIdsOf(method);
  const adding = useAddPaymentMethod({
    offersUpdate: true,
    // A partial move must not lead to removal: with subscriptions 7 and 9, a moved list of [7]
    // keeps the method and [7, 9] removes it.
    onMoved: (moved) => subIds.every((id) => moved.includes(id)) && remove(),
  });

  // Declining the question ends here with nothing changed. The subscriptions are looked at only
  // after the customer has agreed.
  async function onRemovePress() {
    if (!(await askToRemove())) return;
    if (subIds.length > 0) setInUseShown(true);
    else remove();
  }

  // The sheet of choices closes first, so that it doesn't stay open beneath what the add flow
  // draws.
  function addReplacement() {
    setInUseShown(false);
    adding.start();
  }

  // Stands below the hooks, since they have to run in the same order on each render.
  if (isRemoving) return <Loader fullScreen />;
  return (
    <Screen
      screenId={PAYMENT_METHOD_DETAIL}
      isScrollView
      scrollViewProps={{ contentContainerStyle: styles.content }}
    >
      <MethodFacts method={method} />
      <Button
        secondary
        title={strings.PAYMENT_METHODS_SCREEN.DETAILS.deletePaymentMethod}
        loading={adding.isStarting}
        style={styles.remove}
        onPress={onRemovePress}
      />
      {isInUseShown && (
        <UpdateSubscriptionPaymentMethod
          method={method}
          candidates={replacementsFor(method, methods)}
          onMoved={remove}
          onAddNewPaymentMethod={addReplacement}
          onClose={() => setInUseShown(false)}
        />
      )}
      {adding.sheet}
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: spacing.lg, paddingBottom: spacing.lg },
  remove: { marginTop: spacing['2xs'] },
});
