import { addDays } from 'date-fns';
import { StyleSheet } from 'react-native';

import { svgIcons } from '@/assets/svgIcons';
import { Button } from '@/components/Button';
import { ScreenSection } from '@/components/ScreenSection';
import { UpcomingAppointmentsCarousel } from '@/components/UpcomingAppointments';
import { Colors, spacing } from '@/components/tokens';
import type { UpcomingAppointment } from '@/data/records/appointment';
import { useAnalytics } from '@/integrations/analytics';
import { go } from '@/navigation/go';
import { VISIT_US_SCREEN } from '@/navigation/routes';
import { openTextMessage } from '@/platform/phone';
import { onSalonClock, readDate, smsAppointmentFormatter } from '@/text/dates';
import { strings } from '@/text/strings';

const texts = strings.UPCOMING_APPOINTMENT;
const MOST_CARDS = 2;

const shouldShowSMSCta = ({ startAt }: UpcomingAppointment) => readDate(startAt) < addDays(new Date(), 2);

export function AppointmentsSection({ data }: { data: UpcomingAppointment[] }) {
  const { trackEvent } = useAnalytics();
  const [next] = data;
  if (!next) return null;

  const sendSMSMessage = () => {
    const { locationName, locationPhone, customerName, serviceName, startAt, startTime } = next;
    const when = smsAppointmentFormatter(onSalonClock(startAt, startTime), startTime);
    trackEvent({ eventName: 'DASHBOARD_NEED_HELP', properties: { locationName } });
    openTextMessage(
      locationPhone,
      strings.formatString(texts.smsBody, locationName, customerName, serviceName, when),
    );
  };

  return (
    <ScreenSection
      title={strings.UPCOMING_APPOINTMENT_LIST}
      noContentPadding
      showHeaderButton={data.length > MOST_CARDS}
      headerButtonText={strings.UPCOMING_APPOINTMENT_VIEW_ALL}
      onHeaderButtonPress={() => {
        trackEvent({ eventName: 'UPCOMING_APPOINTMENT_VIEW_ALL_CLICKED' });
        go(VISIT_US_SCREEN);
      }}
    >
      <UpcomingAppointmentsCarousel upcomingAppointments={data.slice(0, MOST_CARDS)} />
      {shouldShowSMSCta(next) && (
        <Button
          large
          isLocalSvg
          image={svgIcons.CHAT}
          title={texts.smsCTA}
          accessibilityLabel={texts.smsA11y}
          accessibilityHint={texts.smsA11y}
          style={styles.button}
          imageStyle={styles.icon}
          onPress={sendSMSMessage}
        />
      )}
    </ScreenSection>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    gap: spacing['2xs'],
    marginTop: spacing.lg,
    marginHorizontal: spacing.lg,
    paddingVertical: spacing.md,
  },
  icon: { width: 20, height: 20, tintColor: Colors.uiColor1 },
});
