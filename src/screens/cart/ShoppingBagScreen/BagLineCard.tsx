import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { Card } from '@/components/Card';
import { NextShipmentProductItem } from '@/components/OrderProduct';
import { spacing } from '@/components/tokens';
import type { BagLine } from '@/data/records/shop';
import { useAppStore } from '@/data/store/hooks';
import { useAnalytics } from '@/integrations/analytics';
import { useNavigateShop } from '@/navigation/useNavigateShop';
import { showAlert } from '@/platform/alert';
import { PRODUCT_CODES, productTypes } from '@/text/constants';
import { isItemMembership } from '@/text/membershipProducts';
import { strings } from '@/text/strings';

import type { ShoppingBag } from '../useShoppingBag';

import { Divider } from './Divider';
import { ItemSubscribe } from './ItemSubscribe';
import { UpgradeBox } from './UpgradeBox';

const texts = strings.SHOPPING_BAG;
const FIXED_QUANTITY: string[] = [productTypes.EXTRA_TUBE, productTypes.COLOR_PLUS];
const USUAL_PRO_PLUS_PRICE = 70;

/** One line of the bag with all that can be done to it. */
export function BagLineCard({ line, bag }: { line: BagLine; bag: ShoppingBag }) {
  const { id, index, product } = line;
  const { getState } = useAppStore();
  const { trackEvent } = useAnalytics();
  const { handleGoToPDPScreen } = useNavigateShop();
  const [runningEdits, setRunningEdits] = useState(0);
  const isUpgrading = bag.isUpgradingFromPro && product.code === PRODUCT_CODES.PLENIVO_PRO_PLUS;

  const follow = async (edit: Promise<unknown>) => {
    setRunningEdits((count) => count + 1);
    await edit;
    setRunningEdits((count) => count - 1);
  };

  const remove = () => {
    // An earlier line may have gone while she was being asked.
    const current = getState().shop.cart?.items?.find((one) => one.id === id);
    if (current) follow(bag.removeItemFromCart({ index: current.index }));
  };
  const askToRemove = () =>
    showAlert({
      title: texts.removeItemTitle,
      message: strings.formatString(texts.removeItemConfirmation, product.name),
      buttons: [
        { text: strings.CANCEL, style: 'cancel' },
        { text: strings.CONFIRM, onPress: remove },
      ],
      isDismissible: false,
    });

  const changeFrequency = (subscription: number) => {
    const edit = bag.changeFrequency({
      index,
      subscription,
      cartType: 'active',
      ctaSource: 'mobile-app-cart',
    });
    if (subscription > 0) trackEvent({ eventName: 'CART_ITEM_SUBSCRIPTION_UPGRADE' });
    return follow(edit);
  };

  return (
    <>
      <Card testID={product.code} style={styles.card}>
        <NextShipmentProductItem
          product={line}
          isLast
          showRemove
          showChangeColor={false}
          fixedQuantity={runningEdits > 0 || FIXED_QUANTITY.includes(product.product_type)}
          isLoading={runningEdits > 0}
          resetToDefaultValue={bag.resetToDefaultValue}
          isUpgrading={isUpgrading}
          onChangeQuantity={({ qty }) => follow(bag.changeQuantity({ index, qty }))}
          onRemoveAddOn={askToRemove}
          handleGoToPDPScreen={handleGoToPDPScreen}
        />
        {!!product.product_type_sub_frequencies && !isItemMembership(product.code, product.product_type) && (
          <ItemSubscribe
            frequency={line.frequency}
            frequencies={product.product_type_sub_frequencies}
            oneTimePrice={line.oneTimePrice}
            subPrice={line.subPrice}
            onChangeFrequency={changeFrequency}
          />
        )}
      </Card>
      {isUpgrading && (
        <>
          <UpgradeBox newPrice={line.overrideSubscriptionPrice || USUAL_PRO_PLUS_PRICE} />
          <Divider height={1} />
        </>
      )}
    </>
  );
}

const styles = StyleSheet.create({ card: { paddingVertical: 0, paddingHorizontal: spacing.lg } });
