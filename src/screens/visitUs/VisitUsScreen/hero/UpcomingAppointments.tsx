import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { UpcomingAppointmentsCarousel } from '@/components/UpcomingAppointments';
import { borderRadius, Colors, responsiveValue, spacing } from '@/components/tokens';
import type { UpcomingAppointment } from '@/data/records/appointment';
import { useAnalytics } from '@/integrations/analytics';
import { useNavigations } from '@/navigation/useNavigations';
import { strings } from '@/text/strings';

const texts = strings.UPCOMING_APPOINTMENTS;

export function UpcomingAppointments({
  upcomingAppointments,
}: {
  upcomingAppointments: UpcomingAppointment[];
}) {
  const { trackEvent } = useAnalytics();
  const { startAnAppointment } = useNavigations();
  return (
    <View style={styles.block}>
      <View style={styles.backdrop} />
      <Text type="H3_KAPRA" role="heading" color={Colors.ctaColor1} style={styles.inset}>
        {texts.title}
      </Text>
      {upcomingAppointments.length > 0 && (
        <UpcomingAppointmentsCarousel upcomingAppointments={upcomingAppointments} />
      )}
      <Button
        large
        title={texts.cta}
        style={styles.inset}
        onPress={() => {
          trackEvent({ eventName: 'VISIT_US_BOOK_ANOTHER_APPT' });
          startAnAppointment(true);
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: spacing.sm, paddingVertical: spacing['2xl'] },
  // The cards slide over its edges.
  backdrop: {
    ...StyleSheet.absoluteFill,
    marginHorizontal: spacing.lg,
    borderRadius: borderRadius.md,
    backgroundColor: Colors.uiColor11,
  },
  inset: {
    marginHorizontal: responsiveValue({ sm: spacing['2xl'], md: spacing['7xl'], lg: spacing['9xl'] }),
  },
});
