import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button';
import { testIds } from '@/components/testIds';
import { spacing } from '@/components/tokens';
import { addToCartTypes } from '@/text/constants';
import { strings } from '@/text/strings';

import { priceText } from '../prices';

const { BUY_NOW, ADD_TO_SHIPMENT, CHANGE_COLOR } = addToCartTypes;
const texts = strings.PDP_SCREEN.CTAs;

interface FooterWithCTAsProps {
  onBuyNowPress: () => void;
  onAddToOrderPress: () => void;
  onChangeColorPress: () => void;
  isBuyNowProcessing?: boolean;
  isAddToOrderProcessing?: boolean;
  isChangeColorProcessing?: boolean;
  hasSubscription: boolean;
  hasSubscriptionOfProductType?: boolean;
  /** The subscription holds this shade already. */
  isCurrentProduct?: boolean;
  isSubscribable?: boolean;
  /** Of the chosen quantity, as a single purchase and by subscription. */
  price: number;
  subPrice?: number;
  disabled?: boolean;
  /** Side by side instead of one above the other. */
  inRow?: boolean;
}

/** The one thing to do with the product, and for subscribers buying it all the same. */
export function FooterWithCTAs({
  onBuyNowPress,
  onAddToOrderPress,
  onChangeColorPress,
  isBuyNowProcessing = false,
  isAddToOrderProcessing = false,
  isChangeColorProcessing = false,
  hasSubscription,
  hasSubscriptionOfProductType = false,
  isCurrentProduct = false,
  isSubscribable = false,
  price,
  subPrice = 0,
  disabled = false,
  inRow = false,
}: FooterWithCTAsProps) {
  const kind = hasSubscriptionOfProductType ? CHANGE_COLOR : hasSubscription ? ADD_TO_SHIPMENT : BUY_NOW;
  const { onPress, isProcessing } = {
    [CHANGE_COLOR]: { onPress: onChangeColorPress, isProcessing: isChangeColorProcessing },
    [ADD_TO_SHIPMENT]: { onPress: onAddToOrderPress, isProcessing: isAddToOrderProcessing },
    [BUY_NOW]: { onPress: onBuyNowPress, isProcessing: isBuyNowProcessing },
  }[kind];
  const { title, hint } = texts[kind];
  const offer =
    kind === CHANGE_COLOR ? title : `${title} - ${priceText({ price, subPrice, isSubscribable })}`;
  const shownTitle = isProcessing ? strings.COMMON.loading : offer;
  const style = inRow && styles.shared;

  return (
    <View style={inRow ? styles.row : styles.column}>
      <Button
        large
        title={shownTitle}
        accessibilityLabel={shownTitle}
        accessibilityHint={hint}
        testID={testIds.PDP_SCREEN.buyNowButton}
        disabled={disabled || (kind === CHANGE_COLOR && isCurrentProduct)}
        style={style}
        textStyle={styles.text}
        onPress={onPress}
      />
      {kind === ADD_TO_SHIPMENT && (
        <Button
          large
          secondary
          title={isBuyNowProcessing ? strings.COMMON.loading : texts.buyNow.title}
          accessibilityLabel={texts.buyNow.title}
          accessibilityHint={texts.buyNow.hint}
          disabled={disabled}
          style={style}
          textStyle={styles.text}
          onPress={onBuyNowPress}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing['2xs'] },
  column: { gap: spacing.lg },
  shared: { flex: 1, paddingHorizontal: spacing['2xs'] },
  text: { textAlign: 'center' },
});
