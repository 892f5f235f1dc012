import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button';
import { Card } from '@/components/Card';
import { Text } from '@/components/Text';
import { testIds } from '@/components/testIds';
import { Colors, containerStyles, spacing } from '@/components/tokens';
import type { Order } from '@/data/records/order';
import { strings } from '@/text/strings';

import { placedText, statusText } from '../orderTexts';

import { Thumbnail } from './Thumbnail';
import { thumbnailsOf } from './orderRules';

const texts = strings.ORDER_HISTORY;

interface OrderWidgetProps {
  order: Order;
  onViewDetails: (order: Order) => void;
  onViewProductDetails: (code?: string, type?: string) => void;
}

export const OrderWidget = memo(function OrderWidget({
  order,
  onViewDetails,
  onViewProductDetails,
}: OrderWidgetProps) {
  return (
    <View role="group" accessibilityLabel={texts.order} accessibilityHint={texts.order}>
      <Card style={styles.card}>
        <View style={styles.heading}>
          <Text type="H3" color={Colors.textColor4}>
            {placedText(order.paid_at || order.created_at)}
          </Text>
          <Text type="H3" color={Colors.brandColor1}>
            {statusText(order.order_status).toUpperCase()}
          </Text>
        </View>
        {order.appointment_id ? (
          <View style={styles.service}>
            <Text type="H2">{texts.service}</Text>
            <Text testID={testIds.ORDER.serviceName}>{order.items[0]?.bundle_name}</Text>
          </View>
        ) : (
          <View testID={testIds.ORDER.productList} style={styles.thumbnails}>
            {thumbnailsOf(order.items).map(({ product, more }, index) => (
              <Thumbnail
                key={index}
                product={product}
                more={more}
                onPress={() => onViewProductDetails(product.code, product.product_type)}
              />
            ))}
          </View>
        )}
        <Button
          secondary
          title={strings.TRESSARY_SCREEN.appointmentDetailsButton}
          accessibilityHint={
            order.appointment_id ? strings.TRESSARY_SCREEN.appointmentDetailsHint : undefined
          }
          testID={testIds.ORDER.detailsButton}
          onPress={() => onViewDetails(order)}
        />
      </Card>
    </View>
  );
});

const styles = StyleSheet.create({
  card: { padding: spacing.lg, paddingBottom: spacing['4xs'] },
  heading: {
    ...containerStyles.spacedRowContainer,
    flexWrap: 'wrap',
    gap: spacing['2xs'],
    marginBottom: spacing.lg,
  },
  service: { gap: spacing['4xs'] },
  thumbnails: { flexDirection: 'row', gap: spacing['2xs'], marginBottom: spacing['4xs'] },
});
