/*
 * Repeats the chosen salon, day and time on the review step, read from the booking flow and the
 * salon query.
 */
import { InfoCard } from '@/components/InfoCard';
import { useBookingChoices } from '@/data/booking/useBookingChoices';
import { useBookingSalon } from '@/data/queries/booking';
import { formatDate } from '@/text/dates';
import { strings } from '@/text/strings';

const texts = strings.REVIEW_STEP_VIEW;

export function ReviewLocationCard() {
  const { trsId, selectedDate, selectedTimeSlot } = useBookingChoices(
    'trsId',
    'selectedDate',
    'selectedTimeSlot',
  );
  const { salon } = useBookingSalon(trsId);
  // Both are needed to fill the card, so it stays away until the salon is loaded and whenever the
  // slot is cleared.
  if (!salon || !selectedTimeSlot) return null;

  // The day comes from selectedDate and the time from the slot, joined as 'day - time'.
  const when = `${formatDate(selectedDate, 'REVIEW_DATE_FORMAT')} - ${selectedTimeSlot.time}`;
  return (
    <InfoCard
      info={[
        { type: 'split', title: texts.location, data: salon.name },
        { type: 'split', title: texts.dateAndTime, data: when },
      ]}
    />
  );
}
