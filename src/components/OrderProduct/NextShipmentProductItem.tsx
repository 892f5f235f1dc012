import { StyleSheet } from 'react-native';

import { Button } from '@/components/Button';
import { spacing } from '@/components/tokens';
import { updateSubscriptionColor } from '@/data/requests/subscription';
import { useAppDispatch } from '@/data/store/hooks';
import { go } from '@/navigation/go';
import { SEE_ALL_PRODUCTS_TYPE_SCREEN } from '@/navigation/routes';
import { productTypes } from '@/text/constants';
import { strings } from '@/text/strings';

import type { LineIdentity, OrderProductProps } from './OrderProduct';
import { OrderProduct } from './OrderProduct';
import type { PicturedProduct } from './lineTexts';
import { getPriceRecurrencyText, linePicture } from './lineTexts';

const texts = strings.ORDER_PRODUCT;

/** A line as a bag, an order or a subscription holds it. */
interface Line {
  product_id?: number | null;
  qty: number;
  unit_price?: number | null;
  price?: number | null;
  frequency?: number | string | null;
  isAttachment?: boolean;
  attachedToSubscription?: boolean;
  colorEditable?: boolean;
  product: PicturedProduct & {
    product_id?: number;
    code?: string;
    name: string;
    product_type_display_name?: string;
    doorDashEligible?: boolean;
    inventory_status?: string | null;
    /** The salon of a roots service. */
    evnLocation?: { name?: string } | null;
  };
}

type NextShipmentProductItemProps = Pick<
  OrderProductProps,
  | 'onChangeQuantity'
  | 'handleGoToPDPScreen'
  | 'hideFrequency'
  | 'fixedQuantity'
  | 'showRemove'
  | 'showChangeColor'
  | 'resetToDefaultValue'
  | 'hideDoordashEligibility'
  | 'isLast'
  | 'index'
  | 'isUpgrading'
  | 'testID'
> & {
  product: Line;
  /** Whose colour "CHANGE COLOR" changes. */
  subscriptionId?: number;
  /** The caller asks whether she means it. */
  onRemoveAddOn?: (line: LineIdentity & { productName: string }) => void;
  isLoading?: boolean;
};

export function NextShipmentProductItem({
  product: line,
  subscriptionId,
  onRemoveAddOn,
  isLoading = false,
  ...passedOn
}: NextShipmentProductItemProps) {
  const dispatch = useAppDispatch();
  const { product, qty, isAttachment, attachedToSubscription = false } = line;
  const productId = (line.product_id ?? product.product_id)!;
  const unitPrice = line.unit_price ?? line.price;

  const changeColor = () => {
    if (product.product_type !== productTypes.COLOR_KIT)
      return go(SEE_ALL_PRODUCTS_TYPE_SCREEN, {
        productType: product.product_type,
        subscriptionId,
        currentProductId: productId,
        currentProductName: product.name,
        fromMemberShipTab: true,
      });
    go('TryHairColorScreen', {
      originalProductCode: product.code,
      onHairColorSelect: ({ id }) => {
        if (subscriptionId) dispatch(updateSubscriptionColor({ subscriptionId, productId: Number(id) }));
      },
    });
  };

  const removeButton = () => (
    <Button
      secondary
      title={isLoading ? strings.LOADING : texts.remove}
      disabled={isLoading}
      onPress={() =>
        onRemoveAddOn?.({
          productId,
          attachedToSubscription,
          productName: product.name,
          index: passedOn.index,
        })
      }
      style={styles.remove}
    />
  );

  return (
    <OrderProduct
      {...passedOn}
      prodId={productId}
      code={product.code}
      name={product.evnLocation?.name || product.name}
      note={product.evnLocation ? texts.anyLocation : undefined}
      product_type={product.product_type}
      product_type_display_name={product.product_type_display_name}
      smallImageSize={linePicture(product)}
      inventoryStatus={product.inventory_status}
      doorDashEligible={product.doorDashEligible}
      qty={qty}
      finalPrice={typeof unitPrice === 'number' ? qty * unitPrice : undefined}
      frequency={Number(line.frequency ?? 0)}
      priceRecurrency={getPriceRecurrencyText(line.frequency)}
      isAttachment={isAttachment}
      attachedToSubscription={attachedToSubscription}
      colorEditable={line.colorEditable}
      showFrequencyRemoveLine={!passedOn.hideFrequency || Boolean(isAttachment)}
      removeComponent={removeButton}
      handleChangeColor={changeColor}
    />
  );
}

const styles = StyleSheet.create({
  // Large enough for a finger, without pushing the lines apart.
  remove: { marginVertical: -spacing.md, alignSelf: 'center' },
});
