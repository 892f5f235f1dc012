import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { Input } from '@/components/Input';
import { spacing } from '@/components/tokens';
import { strings } from '@/text/strings';

const MAX_NOTES_LENGTH = 100;

interface NotesInputProps {
  notes: string;
  /** Hears of edits only, not of the report that a field makes as it appears. */
  onChangeNotes: (notes: string) => void;
  testID?: string;
}

/** A few lines for the stylist. */
export function NotesInput({ notes, onChangeNotes, testID }: NotesInputProps) {
  const [isActive, setIsActive] = useState(false);
  return (
    <Input
      multiline
      label={strings.BOOK_APPOINTMENT.REVIEW_SCREEN.appointmentNotesPlaceholder}
      value={notes}
      onChangeText={(text) => text !== notes && onChangeNotes(text)}
      maxLength={MAX_NOTES_LENGTH}
      returnKeyType="done"
      // Without it a browser's Return ends the editing and adds a line as well.
      onSubmitEditing={() => {}}
      displayError={false}
      active={isActive}
      onFocus={() => setIsActive(true)}
      onBlur={() => setIsActive(false)}
      testID={testID}
      style={styles.field}
      labelStyle={styles.label}
    />
  );
}

// Narrower margins than a field's own, or the long label would be cut inside a card.
const styles = StyleSheet.create({
  field: { height: 112, paddingHorizontal: spacing.sm, textAlignVertical: 'top' },
  label: { left: spacing.sm + 1, right: spacing['4xs'] },
});
