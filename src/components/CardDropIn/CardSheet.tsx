import { useState } from 'react';

import { BottomSheet } from '@/components/BottomSheet';
import { SCREEN_HEIGHT } from '@/components/tokens';
import { useCardSheet } from '@/platform/cardDropIn';
import { strings } from '@/text/strings';

import { CardForm } from './CardForm';

/** Half of a lower screen is too little for the form. */
const IS_LOW_SCREEN = SCREEN_HEIGHT < 800;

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
      anchor={IS_LOW_SCREEN ? 'large' : 'medium'}
    >
      <CardForm key={shown.number} takesPayPal={shown.options.payPal} onFinish={shown.finish} />
    </BottomSheet>
  );
}
