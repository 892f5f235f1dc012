/*
 * Warns a member whose membership is paused on the day of the appointment. It reads the day from
 * the booking flow, so another choice of date can show or hide the text.
 */
import { Text } from '@/components/Text';
import { Colors } from '@/components/tokens';
import { useBookingFlow } from '@/data/booking/useBookingFlow';
import { useSubscriptionDetails, useSubscriptions } from '@/data/queries/subscriptions';
import { strings } from '@/text/strings';

import { isPausedOn } from './memberRules';

export function PausedMembershipWarning() {
  const selectedDate = useBookingFlow((flow) => flow.selectedDate);
  const isMember = Boolean(useSubscriptions().subscriptions?.plenivoProPlusMembership);
  // Details are asked for by code only when the subscriptions list the membership; otherwise the
  // code stays undefined.
  const { subscriptionDetails: details } = useSubscriptionDetails({
    subscriptionCode: isMember ? strings.SUBSCRIPTION.plenivoProPlusUrlKey : undefined,
  });
  // The type check also narrows the details to the kind that has a pause. The chosen day is
  // tested, not today.
  if (details?.type !== 'plenivoProPlus' || !isPausedOn(details.pause, selectedDate)) return null;

  return (
    <Text type="P2" color={Colors.feedbackColor1}>
      {strings.REVIEW_STEP_VIEW.pausedMembership}
    </Text>
  );
}
