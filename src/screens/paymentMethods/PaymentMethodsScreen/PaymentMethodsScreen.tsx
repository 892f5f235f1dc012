/*
 * Lists the customer's payment methods and ties together the flows that start from them. With a
 * callback in the route a press hands the method over; without one it opens the details. The hook
 * for adding serves the add button, the replacement of a failed method and the booking flow, which
 * may open this screen only to add a card. The list is read from the store, while the request made
 * here loads and refreshes it. At the foot stand the sheets, drawn only while needed.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';

import { Loader } from '@/components/Loader';
import { useRenewedRequest } from '@/components/PullToRefreshScrollView';
import { Screen } from '@/components/Screen';
import { useToastError } from '@/components/Toast';
import { spacing } from '@/components/tokens';
import type { PaymentProfileRecord } from '@/data/records/payment';
import { getPaymentProfiles } from '@/data/requests/payment';
import { paymentProfilesSelector } from '@/data/selectors/account';
import { listedMethods, replacementsFor, subscriptionIdsOf } from '@/data/selectors/paymentPredicates';
import { thirdPartyPaymentsSettingsSelector } from '@/data/selectors/settings';
import { go, goBack } from '@/navigation/go';
import type { ParametersOf } from '@/navigation/parameters';
import { PAYMENT_METHOD_DETAIL, PAYMENT_METHODS_SCREEN } from '@/navigation/routes';
import { usePickerCallback } from '@/navigation/usePickerCallback';
import { useSetNavigationOptions } from '@/navigation/useSetNavigationOptions';
import { RefreshControl } from '@/platform/RefreshControl';
import { strings } from '@/text/strings';

import { AddPaymentMethodButton } from '../AddPaymentMethodButton';
import { useAddPaymentMethod } from '../addFlow/useAddPaymentMethod';

import { CardItem } from './CardItem';
import { ReplacePaymentMethod } from './ReplacePaymentMethod';

const HEADER = { title: strings.PAYMENT_METHODS_SCREEN.title };
/**
 * Built once for the module, so that the hook gets the same request object on each render.
 */
const PROFILES = getPaymentProfiles();

/** It stands behind two routes: the booking flow has one of its own. */
interface PaymentMethodsScreenProps {
  route: { name?: string; params?: ParametersOf<typeof PAYMENT_METHODS_SCREEN> };
}

/** The customer's payment methods: to manage or, for whoever gives a callback, to choose one. */
export function PaymentMethodsScreen({ route: { name, params = {} } }: PaymentMethodsScreenProps) {
  useSetNavigationOptions(HEADER);
  // Its presence is what makes the screen a picker: rows then call it in place of openDetail and
  // lose their details and replace buttons.
  const handOver = usePickerCallback(params.onPaymentProfileSelected);
  const { request, refresh } = useRenewedRequest(PROFILES);
  useToastError(request.error);
  const { settings } = useSelector(thirdPartyPaymentsSettingsSelector);
  // Pay-later can't secure a booking.
  const isAfterpayActive = name !== 'PaymentMethods' && settings?.afterpayActiveMobile;
  const methods = listedMethods(useSelector(paymentProfilesSelector), isAfterpayActive);
  // The failed method whose subscriptions are to move. Its sheet is open exactly while this is
  // set.
  const [replaced, setReplaced] = useState<PaymentProfileRecord>();
  const isOnlyAdding = params.fromBookingFlow === true;
  // Without a selected id this is NaN, which is falsy, so the check mark falls to the default
  // method. With 12 it goes to method 12 alone, even if another is the default.
  const selectedId = Number(params.selectedPaymentId);

  const adding = useAddPaymentMethod({
    isPaypalActive: settings?.paypalActiveMobile,
    offersUpdate: !handOver && !isOnlyAdding,
    // A new method goes to the callback if there is one, and the screen then doesn't go back
    // itself. Opened only to add, it goes back in the other cases: nothing was added, or nobody
    // takes the result. Opened in any other way, it stays on the list.
    onEnd(added) {
      if (added && handOver) handOver(added);
      else if (isOnlyAdding) goBack();
    },
  });
  // An effect event sees the latest adding without being a dependency. As a plain dependency, an
  // object that changes between renders could start the flow again.
  const startAdding = useEffectEvent(() => adding.start());
  // Starts the flow as soon as the screen appears, without a press on the add button.
  useEffect(() => {
    if (isOnlyAdding) startAdding();
  }, [isOnlyAdding]);

  // Closes the sheet of choices, if open, before the add flow begins. The ids go along so that the
  // subscriptions can move to the method about to be added.
  function replaceByNew(method: PaymentProfileRecord) {
    setReplaced(undefined);
    adding.start(subscriptionIdsOf(method));
  }
  // The sheet opens only if there is something to choose from; with no replacement the customer
  // goes straight to adding.
  const replace = (method: PaymentProfileRecord) =>
    replacementsFor(method, methods).length > 0 ? setReplaced(method) : replaceByNew(method);
  // Passes on the id alone; the detail screen finds the record in the store.
  const openDetail = ({ paymentProfileId }: PaymentProfileRecord) =>
    go(PAYMENT_METHOD_DETAIL, { paymentProfileId });

  return (
    <Screen screenId={PAYMENT_METHODS_SCREEN} isScrollView refreshControl={<RefreshControl {...refresh} />}>
      {methods.length === 0 && request.status === 'LOADING' && <Loader style={styles.loader} />}
      {methods.map((method) => (
        <CardItem
          key={method.paymentProfileId}
          method={method}
          isDefault={selectedId ? method.paymentProfileId === selectedId : method.is_default}
          isSelectPaymentMethodMode={Boolean(handOver)}
          onPress={() => (handOver ?? openDetail)(method)}
          onReplacePaymentMethod={() => replace(method)}
        />
      ))}
      <AddPaymentMethodButton loading={adding.isStarting} style={styles.add} onPress={() => adding.start()} />
      {replaced && (
        <ReplacePaymentMethod
          method={replaced}
          candidates={replacementsFor(replaced, methods)}
          onAddNewPaymentMethod={() => replaceByNew(replaced)}
          onClose={() => setReplaced(undefined)}
        />
      )}
      {adding.sheet}
    </Screen>
  );
}

const styles = StyleSheet.create({
  loader: { marginTop: spacing['2xl'] },
  add: { marginHorizontal: spacing.lg, marginBottom: spacing['2xl'] },
});
