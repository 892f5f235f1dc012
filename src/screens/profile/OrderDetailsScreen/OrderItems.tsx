import { StyleSheet } from 'react-native';

import { Card } from '@/components/Card';
import { NextShipmentProductItem } from '@/components/OrderProduct';
import { Text } from '@/components/Text';
import { testIds } from '@/components/testIds';
import { spacing } from '@/components/tokens';
import type { OrderItem } from '@/data/records/order';
import { useNavigateShop } from '@/navigation/useNavigateShop';
import { strings } from '@/text/strings';

export function OrderItems({ items }: { items: OrderItem[] }) {
  const { handleGoToPDPScreen } = useNavigateShop();
  const shown = items.filter(({ visible, product }) => visible && product);
  return (
    <Card noShadow style={styles.card}>
      <Text type="H2" role="heading">
        {strings.ORDER_DETAILS_SCREEN.items}
      </Text>
      {shown.map((item, index) => (
        <NextShipmentProductItem
          // The same product may be there once and as an auto-delivery.
          key={`${item.product_id}-${item.frequency}`}
          product={item}
          fixedQuantity
          hideFrequency
          hideDoordashEligibility
          isLast={index === shown.length - 1}
          testID={`${testIds.ORDER.item}-${item.product_id}`}
          handleGoToPDPScreen={(code, type) => item.product.visible && handleGoToPDPScreen(code, type)}
        />
      ))}
    </Card>
  );
}

const styles = StyleSheet.create({ card: { paddingBottom: spacing['2xs'] } });
