import { useEffect, useEffectEvent } from 'react';

import { useShowToast } from '@/components/Toast';
import type { PaymentProfileRecord } from '@/data/records/payment';
import type { StoredSubscription } from '@/data/records/storedSubscription';
import { PAYMENT_GATEWAYS } from '@/text/paymentConstants';
import { formatPrice } from '@/text/prices';
import { strings } from '@/text/strings';

const texts = strings.SUBSCRIPTION;
const INSTALMENTS = 4;

/** Who pays by Afterpay has just agreed to higher instalments: her toast says so, and stays until she closes it. */
export function useItemAddedToast(
  isDue: boolean,
  { subTotal }: StoredSubscription,
  profile?: PaymentProfileRecord,
) {
  const { showToast } = useShowToast();
  const show = useEffectEvent(() => {
    if (profile?.paymentGateway !== PAYMENT_GATEWAYS.afterpay) return showToast({ message: texts.itemAdded });
    showToast({
      message: texts.itemAdded,
      fixed: true,
      hasExtraTop: true,
      body: {
        message: strings.formatString(texts.afterpayBodyTitle, formatPrice(subTotal / INSTALMENTS)),
        expandibleMsg: texts.afterpayBodyMsg,
        expandibleLabels: { closed: texts.moreInfo, expanded: texts.lessInfo },
      },
    });
  });
  useEffect(() => {
    if (isDue) show();
  }, [isDue]);
}
