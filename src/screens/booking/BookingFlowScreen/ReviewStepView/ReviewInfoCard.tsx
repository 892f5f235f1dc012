/*
 * Lists name, email and phone of the customer who books. A saved mobile number is shown as text;
 * without one, an input takes its place, and its value and handlers belong to the caller, which
 * passes them as phoneProps.
 */
import type { InfoEntry } from '@/components/InfoCard';
import { InfoCard } from '@/components/InfoCard';
import type { InputProps } from '@/components/Input';
import { Input } from '@/components/Input';
import { testIds } from '@/components/testIds';
import { useUserData } from '@/data/queries/customer';
import { formatPhoneNumber, phoneFormatter } from '@/text/phoneTexts';
import { strings } from '@/text/strings';

const texts = strings.REVIEW_STEP_VIEW;
/** A long address goes on in the next line from here. */
const MAY_BREAK = '\u200B';

/** Who books. A customer without a mobile number is asked for one. */
export function ReviewInfoCard({ phoneProps }: { phoneProps: InputProps }) {
  const { userData } = useUserData();
  if (!userData) return null;

  // Takes the focus when it first appears, but not once it has been touched, so a later remount
  // doesn't open the keyboard again.
  const phoneField = (
    <Input
      {...phoneProps}
      autoFocus={!phoneProps.touched}
      label={texts.phone}
      accessibilityLabel={texts.phone}
      accessibilityHint={texts.phone}
      keyboardType="numeric"
      formatter={phoneFormatter}
      testID={testIds.BOOK_APPOINTMENT_REVIEW_SCREEN.phoneInput}
    />
  );
  // The input gets a full-width entry, while a saved number shares its line with the title.
  const phone: InfoEntry = userData.phoneMobile
    ? { type: 'split', title: texts.phoneNumber, data: formatPhoneNumber(userData.phoneMobile) }
    : { type: 'full', title: texts.phoneNumber, data: phoneField };

  // A missing last name becomes '' so that the word "undefined" isn't printed. The break mark goes
  // in after the '@' for display only; the stored address stays as it is.
  return (
    <InfoCard
      info={[
        { type: 'split', title: texts.name, data: `${userData.firstName} ${userData.lastName ?? ''}` },
        { type: 'split', title: texts.email, data: userData.email?.replace('@', `@${MAY_BREAK}`) },
        phone,
      ]}
    />
  );
}
