import { Carousel } from '@/components/Carousel';
import type { UpcomingAppointment } from '@/data/records/appointment';

import { UPCOMING_APPOINTMENT_CARD_DIMENSIONS, UpcomingAppointmentCard } from './UpcomingAppointmentCard';

export const UpcomingAppointmentsCarousel = ({
  upcomingAppointments,
}: {
  upcomingAppointments: UpcomingAppointment[];
}) => (
  <Carousel
    // Another list starts at its first card: the one that was in the middle may be gone.
    key={upcomingAppointments.map(({ id }) => id).join()}
    data={upcomingAppointments}
    itemWidth={UPCOMING_APPOINTMENT_CARD_DIMENSIONS.width}
    itemHeight={UPCOMING_APPOINTMENT_CARD_DIMENSIONS.height}
    renderItem={({ item }) => <UpcomingAppointmentCard appointment={item} />}
  />
);
