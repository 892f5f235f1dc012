/*
 * Tells that the day is fully booked and offers a button to the next date with free times. The
 * date comes from the parent and is shown as the button's second line. A press reports an
 * analytics event and gives the same date back through onJump, and the parent does the actual
 * move.
 */
import { StyleSheet, View } from 'react-native';

import { images } from '@/assets/images';
import { Button } from '@/components/Button';
import { Image } from '@/components/Image';
import { Text } from '@/components/Text';
import { testIds } from '@/components/testIds';
import { Colors, spacing } from '@/components/tokens';
import { useAnalytics } from '@/integrations/analytics';
import { formatDate } from '@/text/dates';
import { strings } from '@/text/strings';

import { twoLineButton } from '../bookingStyles';

const texts = strings.BOOK_APPOINTMENT;

/** In place of the times of a day that has none. */
export function DateLocationEmpty({
  nextAvailableDate,
  onJump,
}: {
  /**
   * Required here: the parent shows a failure placeholder instead when it knows no such date.
   */
  nextAvailableDate: Date;
  onJump: (day: Date) => void;
}) {
  const { trackEvent } = useAnalytics();
  return (
    <View style={styles.empty}>
      <View style={styles.notice}>
        <Image source={images.CALENDAR_ICON} style={styles.icon} />
        <Text type="P3" textAlign="center">
          {texts.dayFullyBooked}
        </Text>
        <Text type="P3" textAlign="center" color={Colors.textColor3}>
          {texts.tryAnotherLocation}
        </Text>
      </View>
      <Button
        {...twoLineButton}
        title={texts.jumpNextDate}
        subTitle={formatDate(nextAvailableDate, 'NEXT_AVAILABLE_DAY_FORMAT')}
        testID={testIds.BOOK_APPOINTMENT_DATE_LOCATION_SCREEN.jumpNextAvailableAppointmentButton}
        onPress={() => {
          // Reported before the jump, as the jump changes the day and may take this view off the
          // screen.
          trackEvent({ eventName: 'JUMP_NEXT_AVAILABLE_DATE' });
          onJump(nextAvailableDate);
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  empty: { gap: spacing.lg },
  notice: { alignItems: 'center' },
  icon: { width: 40, height: 40, marginBottom: spacing['2xs'] },
});
