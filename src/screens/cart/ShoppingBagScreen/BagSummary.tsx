import { useState } from 'react';
import { View } from 'react-native';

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

/** The sums. While they change a spinner keeps their room, so that the page doesn't jump. */
export function BagSummary({ totals, bag, showShipping, isLocationChanging }: BagSummaryProps) {
  const [height, setHeight] = useState<number>();
  if (bag.isPromoCodeLoading || bag.isSetUseCreditsLoading || isLocationChanging)
    return <Loader style={{ height }} />;

  return (
    <View onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
      <PaymentDetailsSection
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
  );
}
