import { StyleSheet } from 'react-native';

import { Loaded } from '@/components/Loaded';
import { Loader } from '@/components/Loader';
import { PaymentDetailsSection } from '@/components/PaymentDetails';
import { usePullToRefresh } from '@/components/PullToRefreshScrollView';
import { Screen } from '@/components/Screen';
import { useRenewalErrorToast } from '@/components/Toast';
import { spacing } from '@/components/tokens';
import { useOrder } from '@/data/queries/orders';
import type { ScreenProps } from '@/navigation/parameters';
import { ORDER_DETAILS_SCREEN } from '@/navigation/routes';
import { useReturn } from '@/navigation/useReturn';
import { RefreshControl } from '@/platform/RefreshControl';
import { strings } from '@/text/strings';

import { OrderDestination } from './OrderDestination';
import { OrderItems } from './OrderItems';
import { OrderSummary } from './OrderSummary';
import { useCancelButton } from './useCancelButton';

export function OrderDetailsScreen({ route }: ScreenProps<typeof ORDER_DETAILS_SCREEN>) {
  const { orderId, canCancelOrder } = route.params;
  const query = useOrder({ orderId });
  useReturn(query.refetch);
  useRenewalErrorToast(query);
  const refresh = usePullToRefresh(query.refetch);
  const isCancelling = useCancelButton(Number(orderId), Boolean(canCancelOrder && query.data));

  if (isCancelling) return <Loader fullScreen />;
  return (
    <Loaded query={query}>
      {(order) => (
        <Screen
          screenId={ORDER_DETAILS_SCREEN}
          isScrollView
          refreshControl={<RefreshControl {...refresh} />}
          scrollViewProps={{ contentContainerStyle: styles.content }}
        >
          <OrderSummary orderId={orderId} order={order} />
          <OrderItems items={order.items} />
          <OrderDestination order={order} />
          {order.invoice && (
            <PaymentDetailsSection
              noEditable
              title={strings.ORDER_DETAILS_SCREEN.payment}
              totals={order.invoice}
              appliedPromos={order.promos}
              paymentMethods={order.paymentMethods}
            />
          )}
        </Screen>
      )}
    </Loaded>
  );
}

const styles = StyleSheet.create({
  content: { gap: spacing.lg, padding: spacing.lg, paddingBottom: spacing['4xl'] },
});
