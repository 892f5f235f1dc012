/*
 * Lays out one appointment: titles on top, then a card with the place, the day beside the time,
 * and a way to contact the salon. Service name, time and duration are worked out first and handed
 * down to the parts. The contact row gets the same name and time as the screen shows, so the
 * message to the salon agrees with it. The component is memoised with a shallow comparison, so a
 * location or service object that is changed in place does not show up.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/Card';
import { Text } from '@/components/Text';
import { testIds } from '@/components/testIds';
import type { TextVariant } from '@/components/tokens';
import { containerStyles, spacing } from '@/components/tokens';
import { getFullServiceName } from '@/data/selectors/appointmentPredicates';
import { formatAppointmentTime, formatDaySection } from '@/text/appointmentTexts';
import type { DateInput } from '@/text/dates';
import { strings } from '@/text/strings';

import { CheckBadge } from './CheckBadge';
import { ContactRow } from './ContactRow';
import { DetailsSubSection } from './DetailsSubSection';
import type { SummarySalon } from './LocationSubSection';
import { LocationSubSection } from './LocationSubSection';
import { summaryStyles } from './styles';

interface SummaryService {
  name?: string | null;
  displayName?: string | null;
  /** Services of the booking flow tell their minutes by this name, those of a reservation by the next. */
  requiredTimeInMinutes?: number;
  totalTimeRequired?: number;
}

interface DetailsSectionProps {
  /** Above the service's name. */
  title?: string;
  titleType?: TextVariant;
  subtitle?: string;
  /**
   * The day on the card and in the text message. Without it the day's row stays empty.
   */
  selectedDate?: DateInput;
  /** The very moment, where the day above is the salon's: the phone may be in another time zone. */
  startsAt?: DateInput;
  selectedTimeslot?: { time: string } | null;
  /** Shown when there is no slot. */
  selectedTime?: string;
  selectedLocation?: SummarySalon | null;
  /**
   * Gives both the name and the minutes. Add-ons extend the name but are not counted in the
   * duration.
   */
  selectedFinalService?: SummaryService | null;
  addOnTreatments?: { name: string }[] | null;
  /** Who signs the text message, if not the profile's first name. */
  customerName?: string;
  /**
   * Goes to the place section, where it takes the directions link away too.
   */
  hideMap?: boolean;
  /**
   * Allows the call link, which appears only when the visit is at least two days away. Nearer
   * visits have the text link, which noButtons rules.
   */
  showPhone?: boolean;
  /** No "text us". */
  noButtons?: boolean;
  showCheckIcon?: boolean;
  /** Says that changes go through the salon. */
  showUpdateLabel?: boolean;
}

const texts = strings.BOOK_APPOINTMENT.REVIEW_SCREEN;
const ids = testIds.BOOK_APPOINTMENT_REVIEW_SCREEN;

/** What, where and when of one appointment. It brings no margins of its own. */
export const DetailsSection = memo(function DetailsSection({
  title = texts.title,
  titleType = 'H3',
  subtitle,
  selectedDate,
  startsAt = selectedDate,
  selectedTimeslot,
  selectedTime,
  selectedLocation,
  selectedFinalService: service,
  addOnTreatments,
  customerName,
  hideMap = false,
  showPhone = false,
  noButtons = false,
  showCheckIcon = false,
  showUpdateLabel = false,
}: DetailsSectionProps) {
  // "Gloss" with the add-on "Blowout" becomes "Gloss + Blowout", in the heading as in the message.
  const serviceName = getFullServiceName(service, addOnTreatments);
  // A chosen slot wins over the plain time. Only a missing slot or time falls through, so an empty
  // string in the slot would be kept.
  const time = selectedTimeslot?.time ?? selectedTime;
  // With || a 0 under the first name still lets the second be tried. If neither has minutes, 0
  // yields an empty duration, and the row with the estimate is left out instead of showing a label
  // without a value.
  const duration = formatAppointmentTime(service?.requiredTimeInMinutes || service?.totalTimeRequired || 0);

  return (
    <View testID={ids.detailsSection} accessibilityLabel={title} accessibilityHint={title}>
      <View
        testID={ids.serviceName}
        accessibilityLabel={texts.serviceNameAccessibility}
        accessibilityHint={texts.serviceNameAccessibility}
        style={styles.titles}
      >
        {showCheckIcon && <CheckBadge />}
        <Text type={titleType} textAlign="center" style={summaryStyles.upperCase}>
          {title}
        </Text>
        <Text type="H1" role="heading" textAlign="center" style={summaryStyles.upperCase}>
          {serviceName}
        </Text>
        {!!subtitle && <Text textAlign="center">{subtitle}</Text>}
      </View>

      <Card noShadow style={styles.card}>
        <LocationSubSection location={selectedLocation} hideMap={hideMap} />
        <View
          testID={ids.dateTimeSection}
          accessibilityLabel={texts.dateTimeAccessibility}
          accessibilityHint={texts.dateTimeAccessibility}
          style={containerStyles.rowContainer}
        >
          <DetailsSubSection
            detailLabel={texts.dateTimeLabel}
            firstRowData={selectedDate ? formatDaySection(time, selectedDate, true).firstDayRow : ''}
            containerStyle={styles.half}
            showSeparationLine
          />
          <DetailsSubSection
            firstRowData={time}
            secondRowData={duration && `(${texts.estimationTimeLabel} ${duration})`}
            containerStyle={styles.half}
            useAlternativeRows
          />
        </View>
        <ContactRow
          salon={selectedLocation}
          serviceName={serviceName}
          date={selectedDate}
          startsAt={startsAt}
          time={time}
          customerName={customerName}
          mayCall={showPhone}
          mayText={!noButtons}
        />
        {showUpdateLabel && <Text>{strings.BOOK_APPOINTMENT.UPDATE_UNAVAILABLE}</Text>}
      </Card>
    </View>
  );
});

/**
 * The day and time columns both take flex 1, so they share the row's width equally whatever their
 * texts.
 */
const styles = StyleSheet.create({
  titles: { alignItems: 'center', gap: spacing['2xs'], paddingVertical: spacing['2xl'] },
  card: { gap: spacing.xl },
  half: { flex: 1 },
});
