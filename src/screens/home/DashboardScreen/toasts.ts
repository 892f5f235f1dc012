import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { useSelector } from 'react-redux';

import { useShowToast } from '@/components/Toast';
import { paymentNeedsAttentionSelector } from '@/data/selectors/account';
import { go } from '@/navigation/go';
import type { ScreenProps } from '@/navigation/parameters';
import type { DASHBOARD_SCREEN } from '@/navigation/routes';
import { PAYMENT_METHODS_SCREEN } from '@/navigation/routes';
import { strings } from '@/text/strings';

type HomeProps = ScreenProps<typeof DASHBOARD_SCREEN>;

/** Warns once of a payment method that can't pay a subscription. Under a linked screen it waits for the tab's turn. */
export function usePaymentToast({ navigation }: HomeProps) {
  const { showToast } = useShowToast();
  const needsAttention = useSelector(paymentNeedsAttentionSelector);
  const isFocused = useIsFocused();
  const wasShown = useRef(false);

  useEffect(() => {
    if (!needsAttention || !isFocused || wasShown.current) return;
    wasShown.current = true;
    showToast({
      navigation,
      message: strings.DASHBOARD.paymentNeedsAttention,
      type: 'ERROR',
      delay: 8000,
      actionLabel: strings.DASHBOARD.paymentNeedsAttentionActionLabel,
      action: () => go(PAYMENT_METHODS_SCREEN),
    });
  }, [needsAttention, isFocused, navigation, showToast]);
}

/** Tells who followed the link to a video consultation at the wrong time. */
export function useVideoConsultationToast({ navigation, route }: HomeProps) {
  const { showToast } = useShowToast();
  const { earlyVCToast, lateVCToast } = strings.VIDEO_CONSULTATION_SCREEN;
  const message = route.params?.earlyVCToast ? earlyVCToast : route.params?.lateVCToast && lateVCToast;

  useEffect(() => {
    if (!message) return;
    const timer = setTimeout(() => {
      showToast({ message, type: 'WARNING' });
      navigation.setParams({ earlyVCToast: undefined, lateVCToast: undefined });
    }, 2000);
    return () => clearTimeout(timer);
  }, [message, navigation, showToast]);
}
