import { StyleSheet, View } from 'react-native';

import { VariablePricingWrapper } from '@/components/VariablePricingWrapper';
import { spacing } from '@/components/tokens';
import type { SectionData } from '@/data/records/dashboard';

import { ExploreTRSCard } from './ExploreTRSCard';
import { LastAppointmentCard } from './LastAppointmentCard';
import { UpcomingAppointments } from './UpcomingAppointments';

/** The customer's next visits, or her last one, or an invitation to a first. */
export function VisitUsScreenHeroCard({ data }: { data: SectionData<'closest-appointment'> }) {
  if (data.type === 'upcoming-appointments')
    return <UpcomingAppointments upcomingAppointments={data.appointments} />;
  if (data.type !== 'last' && data.type !== 'explore-trss') return null;
  return (
    <View style={styles.card}>
      <VariablePricingWrapper variablePricePromoMsg={data.variablePricePromoMsg}>
        {data.type === 'last' ? (
          <LastAppointmentCard lastAppointment={data.appointment} />
        ) : (
          <ExploreTRSCard />
        )}
      </VariablePricingWrapper>
    </View>
  );
}

const styles = StyleSheet.create({ card: { marginHorizontal: spacing.lg } });
