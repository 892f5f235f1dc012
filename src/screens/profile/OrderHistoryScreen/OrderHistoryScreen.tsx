import { FlatList, StyleSheet } from 'react-native';

import { Loaded } from '@/components/Loaded';
import { Screen } from '@/components/Screen';
import { Text } from '@/components/Text';
import { useRenewalErrorToast } from '@/components/Toast';
import { Colors, spacing } from '@/components/tokens';
import { useLasting } from '@/components/useLasting';
import { useOrders } from '@/data/queries/orders';
import type { Order } from '@/data/records/order';
import { go } from '@/navigation/go';
import { goToAppointmentDetailsScreen } from '@/navigation/goToAppointmentDetailsScreen';
import { ORDER_DETAILS_SCREEN, ORDERS_SCREEN } from '@/navigation/routes';
import { useNavigateShop } from '@/navigation/useNavigateShop';
import { useReturn } from '@/navigation/useReturn';
import { strings } from '@/text/strings';

import { OrderWidget } from './OrderWidget';
import { canCancel, isLoneFee } from './orderRules';

function openOrder(order: Order) {
  if (order.appointment_id) goToAppointmentDetailsScreen(order.appointment_id);
  else go(ORDER_DETAILS_SCREEN, { orderId: order.id, canCancelOrder: canCancel(order) });
}

export function OrderHistoryScreen() {
  const query = useOrders();
  const openProduct = useLasting(useNavigateShop().handleGoToPDPScreen);
  useReturn(() => query.refetch({ cancelRefetch: false }));
  useRenewalErrorToast(query);

  return (
    <Loaded query={query}>
      {(orders) => (
        <Screen screenId={ORDERS_SCREEN}>
          <FlatList
            data={orders.filter((order) => !isLoneFee(order))}
            initialNumToRender={4}
            maxToRenderPerBatch={4}
            windowSize={7}
            keyExtractor={({ id }) => String(id)}
            contentContainerStyle={styles.list}
            renderItem={({ item }) => (
              <OrderWidget order={item} onViewDetails={openOrder} onViewProductDetails={openProduct} />
            )}
            ListEmptyComponent={
              <Text textAlign="center" color={Colors.textColor4} style={styles.empty}>
                {strings.ORDER_HISTORY.noOrders}
              </Text>
            }
          />
        </Screen>
      )}
    </Loaded>
  );
}

const styles = StyleSheet.create({
  list: { flexGrow: 1, gap: spacing.lg, padding: spacing.lg },
  empty: { marginVertical: 'auto', paddingBottom: spacing['9xl'] },
});
