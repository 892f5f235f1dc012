/*
 * Draws one upcoming appointment as a card: date and time beside a thumbnail, the salon's name and
 * address, the booked service with its add-ons, and a button to the details. The card keeps no
 * state itself; the hook supplies its handlers and tells whether the salon sheet is open. A tap on
 * the address opens that sheet, and its choices lead back into the same hook. The exported
 * dimensions size both the card and its place in the carousel, which keeps the two in step.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button';
import { Card } from '@/components/Card';
import { Image } from '@/components/Image';
import { Text } from '@/components/Text';
import { TouchableOpacity } from '@/components/TouchableOpacity';
import {
  borderRadius,
  cardShadowSm,
  ColorAlpha,
  Colors,
  FONT_SCALE,
  MAX_FONT_SCALING,
  SCREEN_WIDTH,
  spacing,
} from '@/components/tokens';
import type { UpcomingAppointment } from '@/data/records/appointment';
import { appointmentDayFormat, onSalonClock, upcomingAppointmentCardFormat } from '@/text/dates';
import { strings } from '@/text/strings';

import { SalonOptionsSheet } from './SalonOptionsSheet';
import { useUpcomingAppointment } from './useUpcomingAppointment';

const texts = strings.UPCOMING_APPOINTMENT;

/**
 * Worked out once, when the module loads. A screen 375 wide gives min(300, 327) = 300, one 320
 * wide gives 272. The height follows the font scale up to its cap: at a scale of 1.2 below the
 * cap, 298 becomes 357.6.
 */
export const UPCOMING_APPOINTMENT_CARD_DIMENSIONS = {
  // On the narrowest phones a card gives way, so that the next one still shows at the edge.
  width: Math.min(300, SCREEN_WIDTH - 48),
  height: 298 * Math.min(FONT_SCALE, MAX_FONT_SCALING),
};

export function UpcomingAppointmentCard({ appointment }: { appointment: UpcomingAppointment }) {
  const { startTime, locationThumb, locationName, locationAddress1 } = appointment;
  // Both date formats read this value, while the hour on the card is `startTime` itself, in
  // capitals.
  const start = onSalonClock(appointment.startAt, startTime);
  // Missing add-ons count as an empty list, so the join below then yields the service name alone,
  // without a trailing " + ".
  const addOns = (appointment.addOnTreatments ?? []).map(({ name }) => name);
  const actions = useUpcomingAppointment({ appointment });

  return (
    <Card style={styles.card}>
      <View style={styles.top}>
        <View style={styles.when}>
          <View style={styles.whenTexts}>
            <Label text={texts.dateAndTime} />
            <Text type="P3">
              {upcomingAppointmentCardFormat(start)} | <Text type="P3_B">{startTime.toUpperCase()}</Text>
            </Text>
          </View>
          <View aria-hidden style={styles.thumbnail}>
            <Image source={{ uri: locationThumb }} resizeMode="cover" style={styles.picture} />
            <Text type="P2_SLH_B" color={Colors.uiColor1} textAlign="center" style={styles.caption}>
              {appointmentDayFormat(start).toUpperCase()}
            </Text>
          </View>
        </View>
        <Label text={texts.location} />
        <TouchableOpacity role="button" onPress={actions.handleLocationTap}>
          <Text type="P3" numberOfLines={1}>
            {locationName}
          </Text>
          <Text type="P3_SLH" color={Colors.ctaColor2} numberOfLines={2} style={styles.address}>
            {locationAddress1}
          </Text>
        </TouchableOpacity>
      </View>
      <View style={styles.service}>
        <Label text={texts.serviceLabel} />
        <Text type="P3" numberOfLines={1}>
          {[appointment.serviceName, ...addOns].join(' + ')}
        </Text>
      </View>
      <Button
        secondary
        large
        noBorders
        title={texts.button}
        accessibilityHint={texts.buttonA11y}
        onPress={actions.goToAppointmentDetails}
      />
      <SalonOptionsSheet
        isVisible={actions.isModalOpen}
        onDismiss={() => actions.setIsModalOpen(false)}
        onDirectionsTap={actions.openNativeMaps}
        onBookTap={actions.handleBookTap}
      />
    </Card>
  );
}

/**
 * The capitals come from the style, so `text` goes in as written.
 */
const Label = ({ text }: { text: string }) => (
  <Text type="H3" color={Colors.brandColor2} style={styles.label}>
    {text}
  </Text>
);

/**
 * Shared by the clipping frame and the picture in it, so that the picture fills the frame exactly.
 */
const THUMBNAIL = { width: 77, height: 77 };

/**
 * A minimum height, not a fixed one, lets long texts stretch the card. `top` grows into any spare
 * height, which keeps the service band and the button at the bottom. The caption's background is
 * the color's text with the alpha's text appended, so `brandColor1` must be written in a form that
 * takes such a suffix.
 */
const styles = StyleSheet.create({
  card: {
    ...cardShadowSm,
    width: UPCOMING_APPOINTMENT_CARD_DIMENSIONS.width,
    minHeight: UPCOMING_APPOINTMENT_CARD_DIMENSIONS.height - spacing['2xs'],
    padding: 0,
    borderWidth: 1,
    borderColor: Colors.uiColor4,
  },
  top: { flexGrow: 1, padding: spacing.lg, paddingBottom: 0 },
  when: { flexDirection: 'row', alignItems: 'center', marginBottom: spacing['3xs'] },
  whenTexts: { flex: 1 },
  label: { textTransform: 'uppercase' },
  thumbnail: { ...THUMBNAIL, borderRadius: borderRadius.md, overflow: 'hidden' },
  picture: THUMBNAIL,
  caption: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    backgroundColor: `${Colors.brandColor1}${ColorAlpha[90]}`,
  },
  address: { textDecorationLine: 'underline' },
  service: { paddingHorizontal: spacing.lg, paddingVertical: spacing.sm, backgroundColor: Colors.uiColor12 },
});
