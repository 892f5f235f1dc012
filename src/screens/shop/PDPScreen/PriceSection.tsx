/*
 * Shows the total of the chosen variant beside a quantity selector, with a pay-later notice
 * underneath. The price comes ready-made in the totals, while a new quantity goes to the store and
 * returns through the entry on a later render. Product types bought singly get no selector, and
 * gift cards get no pay-later notice.
 */
import { StyleSheet, View } from 'react-native';

import { AfterpayPlacement } from '@/components/AfterpayPlacement';
import { QuantitySelector } from '@/components/QuantitySelector';
import { Text } from '@/components/Text';
import { testIds } from '@/components/testIds';
import { Colors, spacing } from '@/components/tokens';
import { setProductQty } from '@/data/requests/product';
import { useAppDispatch } from '@/data/store/hooks';
import { productTypes } from '@/text/constants';
import { strings } from '@/text/strings';

import type { LoadedProduct } from './loadedProduct';
import type { Totals } from './prices';
import { priceText } from './prices';

/** Bought one at a time. */
const SINGLE: string[] = [productTypes.COLOR_KIT, productTypes.SHEERFLARE];

/** How many, and for how much. */
export function PriceSection({ entry, totals }: { entry: LoadedProduct; totals: Totals }) {
  const dispatch = useAppDispatch();
  // The two products play different parts: the selected one decides by its type which controls
  // appear, whereas the limit and the code that a new quantity is stored under belong to the
  // page's own product.
  const { product, selectedProduct, qty } = entry;
  // Two decimals are forced for the spoken price, so 24.5 is read as 24.50. The label and the hint
  // share this text.
  const priceLabel = strings.formatString(
    strings.PDP_SCREEN.totalPriceAccessibilityLabel,
    totals.price.toFixed(2),
  );
  return (
    <View style={styles.section}>
      <View style={styles.row}>
        {!SINGLE.includes(selectedProduct.product_type) && (
          <QuantitySelector
            defaultValue={qty}
            max={product.max_qty}
            testID={testIds.PDP_SCREEN.changeQuantity}
            onChange={(chosen) => dispatch(setProductQty({ code: product.code, qty: chosen }))}
          />
        )}
        <Text
          type="H2_B"
          testID={testIds.PDP_SCREEN.price}
          accessibilityLabel={priceLabel}
          accessibilityHint={priceLabel}
        >
          {priceText(totals)}
        </Text>
      </View>
      {selectedProduct.product_type !== productTypes.GIFTCARD && (
        <AfterpayPlacement
          amount={totals.price}
          introText={strings.AFTERPAY_PLACEMENT.or}
          badgeTheme="white-on-black"
          containerStyle={styles.payLater}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  section: {
    paddingVertical: spacing.lg,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: Colors.uiColor5,
  },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between' },
  payLater: { alignItems: 'flex-start', marginTop: spacing['4xs'] },
});
