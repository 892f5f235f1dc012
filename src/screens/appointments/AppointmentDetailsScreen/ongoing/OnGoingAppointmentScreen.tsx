/*
 * Shows a visit that is under way and keeps asking for its record while the flow state counts as
 * ongoing. The answer to that request is not read here: the screen draws whatever record its props
 * bring. The flow state, worked out anew at each render, governs both the refresh and the checkout
 * button. Opening the screen also reports one analytics event.
 */
import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';

import { Button } from '@/components/Button';
import { RecommendedForYou } from '@/components/RecommendedForYou';
import { useAppointmentRecommendedProducts } from '@/data/queries/appointments';
import { getAppointmentById } from '@/data/requests/appointment';
import { isCheckoutEnabled, isOnGoingAppointmentFlow } from '@/data/selectors/appointmentPredicates';
import { useAppDispatch } from '@/data/store/hooks';
import { useAnalytics } from '@/integrations/analytics';
import { go } from '@/navigation/go';
import {
  ONGOING_APPOINTMENT_DETAILS_SCREEN as id,
  PAYMENT_METHODS_SCREEN,
  PRODUCT_DETAIL_SCREEN,
  SELF_CHECKOUT_SCREEN,
} from '@/navigation/routes';
import { strings } from '@/text/strings';

import { flowStateOf } from '../../visitFacts';
import type { AppointmentViewProps } from '../view';
import { viewStyles } from '../view';

import { AppointmentDetails } from './AppointmentDetails';
import { Podcasts } from './Podcasts';
import { VisitProgress } from './VisitProgress';
import { useInterval } from './useInterval';

const texts = strings.ONGOING_APPOINTMENT_DETAILS_SCREEN;
const REFRESH_MS = 30_000;

/** The time in the chair, from the check-in until the visit is paid. */
export function OnGoingAppointmentScreen({ appointment: record }: AppointmentViewProps) {
  const appointmentId = record.appointment._id;
  // Taken from the record at each render and not kept in state, so it can't lag behind a refreshed
  // record.
  const state = flowStateOf(record);
  const dispatch = useAppDispatch();
  const { trackEvent } = useAnalytics();
  const { appointmentRecommendedProducts } = useAppointmentRecommendedProducts({ appointmentId });

  // As an effect event this sees the latest trackEvent without being a dependency, so the empty
  // list below holds and the event goes out on mount, not at each refresh. The void matters too:
  // an effect may return only a cleanup function or undefined.
  const report = useEffectEvent(() => void trackEvent({ eventName: 'APPOINTMENT_HAPPENING_NOW_SCREEN' }));
  useEffect(() => report(), []);
  // The interval itself runs until the screen unmounts, and each tick tests the state of the
  // latest render. Once the visit is no longer ongoing, the ticks go by without a request.
  useInterval(
    () => isOnGoingAppointmentFlow(state) && dispatch(getAppointmentById({ appointmentId })),
    REFRESH_MS,
  );

  // The recommended products stand between the two blocks of sections, and an empty list leaves
  // them out, title and all.
  return (
    <View testID={id} accessibilityLabel={id} accessibilityHint={id}>
      <View style={viewStyles.sections}>
        <VisitProgress appointment={record} />
        <Button
          large
          secondary
          title={texts.paymentMethods}
          accessibilityLabel={texts.paymentMethods}
          accessibilityHint={texts.paymentMethodsAccessibility}
          onPress={() => go(PAYMENT_METHODS_SCREEN)}
        />
        <Button
          large
          title={texts.reviewBag}
          accessibilityLabel={texts.reviewBag}
          accessibilityHint={texts.reviewBagAccessibility}
          disabled={!isCheckoutEnabled(state)}
          onPress={() => go(SELF_CHECKOUT_SCREEN, { appointmentId })}
        />
      </View>
      {appointmentRecommendedProducts.length > 0 && (
        <RecommendedForYou
          title={texts.recommendedForYou}
          recommendations={appointmentRecommendedProducts}
          hideDescription
          extractImage={({ imagery }) => imagery?.thumb?.url}
          handlePress={(recommendation) => go(PRODUCT_DETAIL_SCREEN, { recommendation, appointmentId })}
        />
      )}
      <View style={viewStyles.sections}>
        <AppointmentDetails appointment={record} />
        <Podcasts />
      </View>
    </View>
  );
}
