import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { Colors, spacing } from '@/components/tokens';
import { strings } from '@/text/strings';

import type { BookAppointmentFormProps } from './BookAppointmentForm';
import { BookAppointmentForm } from './BookAppointmentForm';

type AppointmentNotesSectionProps = {
  /** Takes the colour of what lies under it. */
  overrideBackground?: boolean;
} & (({ editable: true } & BookAppointmentFormProps) | { editable?: false; notes?: string | null });

/** What the customer tells her stylist. It brings no padding: screens put it into a card. */
export const AppointmentNotesSection = memo(function AppointmentNotesSection(
  props: AppointmentNotesSectionProps,
) {
  return (
    <View style={[styles.section, !props.overrideBackground && styles.white]}>
      <Text type="P3_B" color={Colors.textColor2} role="heading" style={styles.heading}>
        {strings.BOOK_APPOINTMENT.REVIEW_SCREEN.appointmentNotesLabel}
      </Text>
      {props.editable ? <BookAppointmentForm {...props} /> : <Text>{props.notes}</Text>}
    </View>
  );
});

const styles = StyleSheet.create({
  section: { gap: spacing['2xs'] },
  white: { backgroundColor: Colors.uiColor1 },
  heading: { textTransform: 'uppercase' },
});
