/*
 * Lists what will be booked, one line each: service, membership, then add-on treatments. Choices
 * come from the booking flow, the service and the subscriptions from queries. The member's usage
 * window is compared with the chosen day; if the perk is already used, the lines say so and an
 * analytics event is sent. Removing the membership goes back through the booking flow, and its
 * outcome is shown as a toast.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { FramedCard } from '@/components/Card';
import type { InfoEntry } from '@/components/InfoCard';
import { InfoCard } from '@/components/InfoCard';
import { Loader } from '@/components/Loader';
import { Text } from '@/components/Text';
import { useOutcomeToast } from '@/components/Toast';
import { TouchableOpacity } from '@/components/TouchableOpacity';
import { Colors, containerStyles, spacing } from '@/components/tokens';
import { useBookingChoices } from '@/data/booking/useBookingChoices';
import { useBookingFlow } from '@/data/booking/useBookingFlow';
import { useBookingFlowService } from '@/data/queries/booking';
import { useSubscriptions } from '@/data/queries/subscriptions';
import type { CartItem } from '@/data/records/product';
import { useAnalytics } from '@/integrations/analytics';
import { formatPrice } from '@/text/prices';
import { strings } from '@/text/strings';

import { bookingStyles } from '../../bookingStyles';

import { isRootsPerkRedeemed } from './memberRules';

const texts = strings.REVIEW_STEP_VIEW;

/** The service, the membership that is bought with it, and the treatments, each at its list price. */
export function ReviewServiceCard({ selectedMembership }: { selectedMembership?: CartItem | null }) {
  const { trsId, serviceId, selectedDate, addOnTreatments } = useBookingChoices(
    'trsId',
    'serviceId',
    'selectedDate',
    'addOnTreatments',
  );
  const removePvProPlusFromCart = useBookingFlow((flow) => flow.removePvProPlusFromCart);
  const { bookingFlowService: service, isBookingFlowServiceLoading } = useBookingFlowService(
    trsId,
    serviceId,
  );
  const { subscriptions } = useSubscriptions();
  const { trackEvent } = useAnalytics();
  const report = useOutcomeToast();
  // Tested against the day of the appointment, so choosing another date can change the answer.
  // While the subscriptions load, the usage window is undefined.
  const isRedeemed = isRootsPerkRedeemed(
    subscriptions?.membershipDetails?.plenivoPro?.usageWindow,
    selectedDate,
  );

  // An effect event uses the current trackEvent without being a dependency, so a new function on a
  // later render doesn't send the event again.
  const reportRedeemed = useEffectEvent(() => trackEvent({ eventName: 'PVPRO_BOOKING_FREE_ROOTS_USED' }));
  // Sends when the flag turns true, not on each render. If another date turns it false and a third
  // one true again, the event is sent once more.
  useEffect(() => {
    if (isRedeemed) reportRedeemed();
  }, [isRedeemed]);

  // The loader replaces the whole card, so the membership and the treatments wait for the service
  // too. It comes after the hooks, which must run on every render.
  if (isBookingFlowServiceLoading) {
    return (
      <FramedCard noShadow>
        <Loader circleRadius={12} borderWidth={3} />
      </FramedCard>
    );
  }

  // Given to the service and to each treatment, but not to the membership, which has no part in
  // the perk.
  const note = isRedeemed ? texts.rootsPerkAlreadyRedeemed : undefined;
  // Missing parts leave undefined or null in the array, and the filter below drops them. A
  // service, no membership and two treatments give four entries, of which three are shown. The
  // section title goes to the service line only.
  const info = [
    service && row({ name: service.name, price: service.price, note }, texts.services),
    selectedMembership &&
      row({
        name: selectedMembership.product.name,
        price: selectedMembership.price,
        // Waits for the removal to finish and passes its outcome to the toast. This is the only
        // line with a remove action, since the others are changed in earlier steps.
        onRemove: async () => report(await removePvProPlusFromCart()),
      }),
    ...addOnTreatments.map(({ name, price }) => row({ name, price, note })),
  ];
  return <InfoCard info={info.filter((entry) => !!entry)} />;
}

interface LineProps {
  name: string;
  price: number;
  note?: string;
  /**
   * Its presence decides whether the remove link is drawn under the price.
   */
  onRemove?: () => void;
}

/**
 * The empty default title keeps the later lines under the heading of the first.
 */
const row = (line: LineProps, title = ''): InfoEntry => ({ type: 'split', title, data: <Line {...line} /> });

/**
 * The price column keeps its width while the name shrinks and wraps, up to two lines, so a long
 * name can't push the price out of the card.
 */
const Line = ({ name, price, note, onRemove }: LineProps) => (
  <View style={bookingStyles.fill}>
    <View style={styles.line}>
      <Text type="P3_B" numberOfLines={2} style={styles.name}>
        {name}
      </Text>
      <View style={styles.price}>
        <Text type="P3_B">{formatPrice(price)}</Text>
        {onRemove && (
          <TouchableOpacity role="button" hitSlop={spacing.xs} onPress={onRemove}>
            <Text type="P3" color={Colors.ctaColor2} style={styles.remove}>
              {strings.COMMON.remove}
            </Text>
          </TouchableOpacity>
        )}
      </View>
    </View>
    {note && (
      <Text type="P2" color={Colors.textColor3}>
        {note}
      </Text>
    )}
  </View>
);

const styles = StyleSheet.create({
  line: { ...containerStyles.rowWithSpaceBetween, gap: spacing['2xs'] },
  name: { flexShrink: 1 },
  price: { alignItems: 'flex-end' },
  remove: { textTransform: 'capitalize', textDecorationLine: 'underline' },
});
