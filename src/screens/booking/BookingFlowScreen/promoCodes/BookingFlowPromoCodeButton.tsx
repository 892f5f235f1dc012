import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { svgIcons } from '@/assets/svgIcons';
import { Image } from '@/components/Image';
import { Text } from '@/components/Text';
import { TouchableOpacity } from '@/components/TouchableOpacity';
import { Colors, containerStyles, spacing } from '@/components/tokens';
import { useBookingFlow } from '@/data/booking/useBookingFlow';
import { bookingFlowSteps } from '@/data/records/booking';
import { pluralize, strings } from '@/text/strings';

import { useIsBooking } from '../useIsBooking';

import { PromoCodeBottomSheet } from './PromoCodeBottomSheet';

/** Counts the booking's codes in the header and takes another, once there is a service to check it against. */
export function BookingFlowPromoCodeButton() {
  const takesCodes = useBookingFlow(({ step }) => step >= bookingFlowSteps.indexOf('date'));
  return takesCodes && <PromoCodeButton />;
}

function PromoCodeButton() {
  const count = useBookingFlow((flow) => flow.promotionsCodes.length);
  const isBooking = useIsBooking();
  const [isVisible, setVisible] = useState(false);

  return (
    <>
      <TouchableOpacity
        role="button"
        disabled={isBooking}
        onPress={() => setVisible(true)}
        style={styles.button}
      >
        <Image isLocalSvg source={svgIcons.DIAMONDS} style={styles.icon} />
        <Text type="P3_B" color={Colors.ctaColor1} numberOfLines={1}>
          {strings.formatString(pluralize(count, strings.PROMO_CODE_BUTTON.text), count)}
        </Text>
      </TouchableOpacity>
      <PromoCodeBottomSheet isVisible={isVisible} onClose={() => setVisible(false)} />
    </>
  );
}

const styles = StyleSheet.create({
  button: {
    ...containerStyles.centerRowContainer,
    gap: spacing['3xs'],
    height: 44,
    paddingHorizontal: spacing.lg,
  },
  icon: { width: 18, height: 18, tintColor: Colors.ctaColor1 },
});
