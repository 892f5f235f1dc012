/*
 * Collects a waitlist request: either any time of the day or a range of hours for morning and
 * afternoon, and free notes. All values live in one `useForm` state, which is checked against
 * `waitlistConstraints` on every change, and the submit button is disabled while that finds
 * errors. The any-time choice and the ranges exclude each other, so a change of that choice
 * empties the ranges, and they are hidden while it is on.
 */
import { StyleSheet } from 'react-native';

import { NotesInput } from '@/components/AppointmentNotes';
import { Button } from '@/components/Button';
import { Card } from '@/components/Card';
import { RadioButton } from '@/components/RadioButton';
import { Text } from '@/components/Text';
import { TimeRange } from '@/components/TimeRange';
import { useForm, useValidator } from '@/components/form';
import { testIds } from '@/components/testIds';
import { spacing } from '@/components/tokens';
import { strings } from '@/text/strings';

import type { WaitlistValues } from '../waitlistHours';
import { HOURS, waitlistConstraints } from '../waitlistHours';

const texts = strings.JOIN_WAITLIST;
const ids = testIds.WAITLIST_FORM;

/**
 * Ties a period to its two form fields and, by `period`, to its list in `HOURS`. `as const` keeps
 * the names literal, so that `values[from]` and `change(from, …)` are checked against the form's
 * fields.
 */
const RANGES = [
  {
    period: 'morning',
    from: 'morningFrom',
    to: 'morningTo',
    label: strings.TIME_PERIODS.MORNING,
    testID: ids.morningInput,
  },
  {
    period: 'afternoon',
    from: 'afternoonFrom',
    to: 'afternoonTo',
    label: strings.TIME_PERIODS.AFTERNOON,
    testID: ids.afternoonInput,
  },
] as const;

interface JoinWaitlistFormProps {
  /**
   * Empty on a first visit. After a failed request it holds what was sent.
   */
  initialValues: WaitlistValues;
  onSubmit: (values: WaitlistValues) => void;
}

export function JoinWaitlistForm({ initialValues, onSubmit }: JoinWaitlistFormProps) {
  const validator = useValidator(waitlistConstraints);
  const {
    values,
    errors,
    formHasErrors,
    handleValueChange: change,
    handleSubmit,
  } = useForm({ initialValues, onSubmit, validator, validateOnChange: true });

  // Both ranges go whichever way the button turns, so no hour stays behind in a picker that is out
  // of sight.
  function setAnytime(isAnytime: boolean) {
    for (const { from, to } of RANGES) {
      change(from, null);
      change(to, null);
    }
    // Off is stored as null, not false: the constraint on this field asks whether a value is
    // present, not what it is.
    change('availableAnytime', isAnytime || null);
  }

  return (
    <>
      <Card noShadow style={styles.section}>
        <Text type="P3_B" role="heading">
          {texts.desiredTime}
        </Text>
        <RadioButton
          label={texts.anyTime}
          active={Boolean(values.availableAnytime)}
          onValueChange={(_, isActive) => setAnytime(isActive)}
        />
        {!values.availableAnytime &&
          RANGES.map(({ period, from, to, ...names }) => (
            <TimeRange
              key={period}
              {...names}
              items={HOURS[period]}
              fromValue={values[from]}
              toValue={values[to]}
              errors={{ from: errors?.[from], to: errors?.[to] }}
              updateFromValue={(hour) => {
                // A range never runs backwards.
                if (hour !== null && hour >= (values[to] ?? Infinity)) change(to, null);
                // The end goes first where the new start reaches it: with 9 to 11 chosen, a start
                // of 11 drops the end and a start of 10 keeps it. A missing end counts as
                // Infinity, which no hour reaches.
                change(from, hour);
              }}
              updateToValue={(hour) => change(to, hour)}
            />
          ))}
      </Card>
      <Card noShadow style={styles.section}>
        <Text type="P3_B" role="heading">
          {texts.additionalNotes}
        </Text>
        <NotesInput
          notes={values.notes ?? ''}
          onChangeNotes={(notes) => change('notes', notes)}
          testID={ids.notes}
        />
      </Card>
      <Button
        large
        title={strings.COMMON.submit}
        disabled={formHasErrors}
        onPress={handleSubmit}
        testID={ids.submitButton}
      />
    </>
  );
}

const styles = StyleSheet.create({
  // From edge to edge: two pickers side by side need all the width.
  section: {
    gap: spacing.sm,
    width: 'auto',
    marginHorizontal: -spacing.lg,
    paddingHorizontal: spacing.lg,
    borderRadius: 0,
  },
});
