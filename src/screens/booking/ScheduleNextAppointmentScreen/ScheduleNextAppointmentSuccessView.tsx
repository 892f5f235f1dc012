/*
 * Confirms a follow-up booking with a check mark, a headline and a box for each visit that the
 * answer contains. It keeps no state: the screen spreads the outcome's result into its props and
 * passes `onDoneTap`, which ends the booking flow.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { images } from '@/assets/images';
import { Button } from '@/components/Button';
import { Image } from '@/components/Image';
import { ScreenBottomSection } from '@/components/ScreenBottomSection';
import { Text } from '@/components/Text';
import { VqMessage } from '@/components/VqMessage';
import { Colors, containerStyles, spacing } from '@/components/tokens';
import type { BookedFollowUp } from '@/data/records/booking';
import { strings } from '@/text/strings';

import { bookingStyles } from '../bookingStyles';

import { AppointmentShortInfoView } from './AppointmentShortInfoView';

const texts = strings.SCHEDULE_NEXT_APPOINTMENT_SCREEN.successView;

/**
 * Either visit may be missing, and then its box is left out while the headline and the button
 * stay. The button stands outside the scroll view, so it remains in reach however long the content
 * gets.
 */
export const ScheduleNextAppointmentSuccessView = ({
  originalAppointment,
  nextAppointment,
  onDoneTap,
}: BookedFollowUp & { onDoneTap: () => void }) => (
  <>
    <ScrollView contentContainerStyle={bookingStyles.cards}>
      <View style={styles.header}>
        <View style={styles.badge}>
          <Image
            source={images.WHITE_CHECK_ICON}
            resizeMode="contain"
            tintColor={Colors.uiColor1}
            style={styles.check}
          />
        </View>
        <Text type="H2">{texts.subtitle}</Text>
        <Text type="H1" role="heading" textAlign="center">
          {texts.title.toUpperCase()}
        </Text>
      </View>
      {originalAppointment && (
        <AppointmentShortInfoView title={texts.firstAppointment} appointment={originalAppointment} />
      )}
      {nextAppointment && (
        <AppointmentShortInfoView title={texts.secondAppointment} appointment={nextAppointment} />
      )}
      <VqMessage text={texts.appointmentDisclaimer} />
    </ScrollView>
    <ScreenBottomSection>
      <Button large title={texts.doneButton} onPress={onDoneTap} />
    </ScreenBottomSection>
  </>
);

/**
 * The radius of 28 is half of 56 and makes the badge a circle, so change the three numbers
 * together. The check of 26 leaves 15 on each side when centred.
 */
const styles = StyleSheet.create({
  header: { alignItems: 'center', gap: spacing['2xs'], paddingVertical: spacing.lg },
  badge: {
    ...containerStyles.centerContainer,
    width: 56,
    height: 56,
    borderRadius: 28,
    backgroundColor: Colors.ctaColor1,
  },
  check: { width: 26, height: 26 },
});
