import { StyleSheet, View } from 'react-native';

import { Loader } from '@/components/Loader';
import { PaymentDetailsSection } from '@/components/PaymentDetails';
import type { BagTotals } from '@/data/records/shop';
import { strings } from '@/text/strings';

import type { ShoppingBag } from '../useShoppingBag';

interface BagSummaryProps {
  totals: BagTotals;
  bag: ShoppingBag;
  showShipping: boolean;
  isLocationChanging: boolean;
}

/** The sums. While they change they lie unseen under a spinner: the page doesn't jump, and a refused code is still there. */
export function BagSummary({ totals, bag, showShipping, isLocationChanging }: BagSummaryProps) {
  const isChanging = bag.isPromoCodeLoading || bag.isSetUseCreditsLoading || isLocationChanging;
  return (
    <View>
      <View aria-hidden={isChanging} style={isChanging && styles.unseen}>
        <PaymentDetailsSection
          // A code that was accepted leaves the field.
          key={totals.appliedPromos?.map(({ id }) => id).join()}
          title={strings.SHOPPING_BAG.paymentSummary}
          totals={{ ...totals, subtotal: totals.displaySubtotal, total: totals.grandTotal }}
          appliedPromos={totals.appliedPromos}
          paymentDetails={totals.paymentDetails}
          promoErrors={bag.promoCodeErrors}
          showShipping={showShipping}
          onSubmitPromo={bag.addPromoCode}
          onDeletePromo={bag.removePromoCode}
          setCredits={bag.changeUseCredits}
        />
      </View>
      {isChanging && <Loader style={StyleSheet.absoluteFill} />}
    </View>
  );
}

const styles = StyleSheet.create({ unseen: { opacity: 0 } });
