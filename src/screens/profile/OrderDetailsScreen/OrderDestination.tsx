import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/Card';
import { DoorDashLogo } from '@/components/OrderProduct';
import { Text } from '@/components/Text';
import { testIds } from '@/components/testIds';
import { containerStyles, spacing } from '@/components/tokens';
import type { OrderDetails } from '@/data/records/order';
import { strings } from '@/text/strings';

import { destinationOf } from './destinationOf';

const texts = strings.ORDER_DETAILS_SCREEN;

export function OrderDestination({ order }: { order: OrderDetails }) {
  const destination = destinationOf(order);
  if (!destination) return null;
  const label = order.isBopis ? texts.orderPickUpLabel : texts.orderShippingLabel;

  return (
    <View role="group" testID={testIds.ORDER.shipping} accessibilityLabel={label} accessibilityHint={label}>
      <Card noShadow>
        <Text type="H2" role="heading" style={styles.title}>
          {order.isBopis ? texts.inStorePickUp : texts.shipping}
        </Text>
        {destination.name !== '' && (
          <Text testID={testIds.ADDRESS.name} style={styles.line}>
            {destination.name}
          </Text>
        )}
        <Text style={styles.line}>{destination.address}</Text>
        {order.shippingMethod?.code?.includes('DOORDASH') && (
          <View style={styles.method}>
            <Text type="H3" role="heading">
              {texts.shippingMethod}
            </Text>
            <DoorDashLogo />
          </View>
        )}
      </Card>
    </View>
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: spacing.sm },
  line: { textTransform: 'capitalize' },
  method: { ...containerStyles.centerSpacedRowContainer, marginTop: spacing.xl },
});
