import { StyleSheet, View } from 'react-native';

import { AfterpayPlacement } from '@/components/AfterpayPlacement';
import { Loader } from '@/components/Loader';
import { NextShipmentProductItem } from '@/components/OrderProduct';
import { Text } from '@/components/Text';
import { ColorAlpha, Colors, containerStyles, spacing } from '@/components/tokens';
import { useNavigateShop } from '@/navigation/useNavigateShop';
import { confirm } from '@/platform/confirm';
import { productTypes } from '@/text/constants';
import { PAYMENT_GATEWAYS } from '@/text/paymentConstants';
import { formatPrice } from '@/text/prices';
import { strings } from '@/text/strings';

import { ShipmentPromos } from './ShipmentPromos';
import type { PaidSubscription } from './payment';
import { placeOf, subtotalOf } from './shipment';
import type { useItemChanges } from './useItemChanges';

const texts = strings.SUBSCRIPTION;

export function NextShipmentProductList({
  subscription,
  payment,
  items,
  changeItem,
  isUpdating,
}: PaidSubscription & ReturnType<typeof useItemChanges>) {
  const { handleGoToPDPScreen } = useNavigateShop(subscription.id);
  const amount = subtotalOf(subscription);
  const label = strings.formatString(
    texts.subTotalAccessibilityLabel,
    texts.subTotalPrice,
    amount.toFixed(2),
  );

  return (
    <View>
      <View aria-hidden={isUpdating}>
        {items.map((item, place) => (
          <NextShipmentProductItem
            key={`${place}-${item.product_id}`}
            product={item}
            index={placeOf(items, item)}
            subscriptionId={subscription.id}
            fixedQuantity={item.product.product_type === productTypes.EXTRA_TUBE}
            resetToDefaultValue={payment.isNoticeShown}
            handleGoToPDPScreen={handleGoToPDPScreen}
            onChangeQuantity={(change) => payment.unlessApplePay(() => changeItem(change))}
            onRemoveAddOn={({ productName, ...line }) =>
              payment.unlessApplePay(() => askToRemove(productName, () => changeItem({ ...line, qty: 0 })))
            }
          />
        ))}
        <View style={styles.footer}>
          <View
            accessible
            role="group"
            accessibilityLabel={label}
            accessibilityHint={label}
            style={containerStyles.centerSpacedRowContainer}
          >
            <Text type="H3">{texts.subTotalPrice}</Text>
            <Text type="P0">{formatPrice(amount)}</Text>
          </View>
          {payment.profile?.paymentGateway === PAYMENT_GATEWAYS.afterpay && (
            <AfterpayPlacement multiLine amount={amount} introText={strings.AFTERPAY_PLACEMENT.payIn} />
          )}
          {!payment.isApplePay && <ShipmentPromos subscription={subscription} />}
        </View>
      </View>
      {/* Over the list, which keeps its height: the page would jump otherwise. */}
      {isUpdating && (
        <Loader
          text={texts.updatingSubscription}
          backgroundColor={Colors.uiColor1 + ColorAlpha[90]}
          style={styles.loader}
        />
      )}
    </View>
  );
}

async function askToRemove(productName: string, remove: () => void) {
  const message = strings.formatString(texts.removeProductConfirmation, productName);
  if (await confirm({ title: texts.removeProductTitle, message, no: strings.CANCEL, yes: strings.CONFIRM }))
    remove();
}

const styles = StyleSheet.create({
  // The middle of a long list is out of sight.
  loader: { ...StyleSheet.absoluteFill, justifyContent: 'flex-start', paddingTop: spacing['9xl'] },
  footer: { marginTop: spacing['2xl'], gap: spacing['2xs'] },
});
