/*
 * Offers one way to reach the salon, a text message or a call, depending on how near the visit is.
 * Each way has its own permission from the caller. If the one that applies is refused, or the
 * salon has no phone, nothing is drawn and the other is not offered instead.
 */
import { addDays } from 'date-fns';
import { View } from 'react-native';
import { useSelector } from 'react-redux';

import { Text } from '@/components/Text';
import { userDataSelector } from '@/data/selectors/session';
import { useAnalytics } from '@/integrations/analytics';
import { openPhone, openTextMessage } from '@/platform/phone';
import type { DateInput } from '@/text/dates';
import { formatDate, readDate, smsAppointmentFormatter } from '@/text/dates';
import { strings } from '@/text/strings';

import type { SummarySalon } from './LocationSubSection';
import { SummaryLink } from './SummaryLink';
import { summaryStyles } from './styles';

interface ContactRowProps {
  salon?: SummarySalon | null;
  serviceName: string;
  /**
   * Written into the message, while the start below only decides between text and call.
   */
  date: DateInput;
  startsAt: DateInput;
  time?: string;
  customerName?: string;
  mayCall: boolean;
  mayText: boolean;
}

const texts = strings.BOOK_APPOINTMENT;

/**
 * Two calendar days from now, at the same time of day: 47 hours ahead is within, 49 is not. A
 * start in the past counts as within too.
 */
const isWithinTwoDays = (date: DateInput) => readDate(date) < addDays(new Date(), 2);

/** Shortly before a visit the salon takes text messages; earlier than that, calls. */
export function ContactRow({
  salon,
  serviceName,
  date,
  startsAt,
  time,
  customerName,
  mayCall,
  mayText,
}: ContactRowProps) {
  const { trackEvent } = useAnalytics();
  const { firstName } = useSelector(userDataSelector);
  const { phone, name: locationName = '' } = salon ?? {};
  const isSoon = isWithinTwoDays(startsAt);
  if (!phone || !(isSoon ? mayText : mayCall)) return null;

  const textUs = () => {
    // Without a time the message names the day alone, "12/21" and not "12/21 at 1:30 PM".
    const when = time ? smsAppointmentFormatter(date, time) : formatDate(date, 'MONTH_DAY_NUMBER_FORMAT');
    // With || an empty customer name also falls through to the profile's first name.
    const sender = customerName || firstName || '';
    trackEvent({ eventName: 'APPOINTMENT_DETAILS_NEED_HELP', properties: { locationName } });
    openTextMessage(phone, strings.formatString(texts.SMS.body, locationName, sender, serviceName, when));
  };

  return (
    <View>
      <Text type="P3_B" style={summaryStyles.label}>
        {texts.runningLate}
      </Text>
      {isSoon ? (
        <SummaryLink text={texts.SMS.textUs} onPress={textUs} />
      ) : (
        <SummaryLink
          text={strings.formatString(texts.REVIEW_SCREEN.callUs, phone)}
          onPress={() => openPhone(phone)}
        />
      )}
    </View>
  );
}
