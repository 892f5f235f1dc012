import { useState } from 'react';

import { BottomSheet, SheetScrollView } from '@/components/BottomSheet';
import { useCardSheet } from '@/platform/cardDropIn';
import { strings } from '@/text/strings';

import { CardForm } from './CardForm';

/** Keeps its content while it slides out of sight. */
export default function CardSheet() {
  const { sheet } = useCardSheet();
  const [shown, setShown] = useState(sheet);
  if (sheet && sheet !== shown) setShown(sheet);
  if (!shown) return null;

  return (
    <BottomSheet
      isVisible={Boolean(sheet)}
      onDismiss={shown.close}
      title={strings.CARD_DROP_IN.title}
      titleType="H2"
      anchor="large"
      fitsContent
    >
      <SheetScrollView>
        <CardForm key={shown.number} takesPayPal={shown.options.payPal} onFinish={shown.finish} />
      </SheetScrollView>
    </BottomSheet>
  );
}
