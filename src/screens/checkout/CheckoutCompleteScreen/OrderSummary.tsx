/*
 * Lists the order's lines as products whose quantity can't be changed, and hands each the shop's
 * navigation for its product page. With no items the heading stands alone.
 */
import { View } from 'react-native';

import { linePicture, OrderProduct } from '@/components/OrderProduct';
import { Text } from '@/components/Text';
import type { OrderItem } from '@/data/records/order';
import { useNavigateShop } from '@/navigation/useNavigateShop';
import { strings } from '@/text/strings';

const title = strings.CHECKOUT.completeCheckout.orderSummary;

export function OrderSummary({ items }: { items: OrderItem[] }) {
  const { handleGoToPDPScreen } = useNavigateShop();
  // The index is the key because one product may fill several lines, for instance with different
  // frequencies, and its code would then clash. finalPrice is for the whole line: a quantity of 2
  // at a price of 10 gives 20.
  return (
    <View role="group" accessibilityLabel={title} accessibilityHint={title}>
      <Text type="H2" role="heading">
        {title}
      </Text>
      {items.map(({ product, qty, price, frequency, isAttachment }, index) => (
        <OrderProduct
          key={index}
          testID={product.code}
          prodId={product.product_id}
          code={product.code}
          name={product.name}
          product_type={product.product_type}
          product_type_display_name={product.product_type_display_name}
          smallImageSize={linePicture(product)}
          qty={qty}
          finalPrice={qty * price}
          frequency={frequency}
          isAttachment={isAttachment}
          isLast={index === items.length - 1}
          fixedQuantity
          hideDoordashEligibility
          handleGoToPDPScreen={handleGoToPDPScreen}
        />
      ))}
    </View>
  );
}
