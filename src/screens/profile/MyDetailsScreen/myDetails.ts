/*
 * Turns a customer record into the texts of the form, checks them, and turns them into the body of
 * the update. The `MyDetails` type is derived from `myDetailsOf`, so a field added there reaches
 * the check and the body as well.
 */
import type { UserData } from '@/data/records/customer';
import { formatDay } from '@/text/dates';
import { nationalPhone } from '@/text/phoneTexts';
import { strings } from '@/text/strings';
import type { FieldErrors } from '@/text/validation';
import { InputValidator } from '@/text/validation';

const texts = strings.FORM_VALIDATION;

type Person = Pick<UserData, 'firstName' | 'lastName' | 'email' | 'phoneMobile' | 'birthday'>;

export const myDetailsOf = ({ firstName, lastName, email, phoneMobile, birthday }: Person) => ({
  firstName,
  lastName: lastName ?? '',
  email,
  phone: nationalPhone(phoneMobile),
  birthday: formatDay(birthday, 'MONTH_DAY_FULLYEAR_NUMBER_FORMAT'),
});

export type MyDetails = ReturnType<typeof myDetailsOf>;

/** A stored birthday can't be changed, so it can't be wrong either. */
export function checkDetails(values: MyDetails, isBirthdayLocked: boolean): FieldErrors<MyDetails> {
  // A field gets a key only if it fails, as spreading false or '' adds nothing; faultless values
  // therefore give {}. The names must hold more than blanks, while an empty phone or birthday
  // passes.
  const { firstName, lastName, phone, birthday } = values;
  return {
    ...(!firstName.trim() && { firstName: [texts.required] }),
    ...(!lastName.trim() && { lastName: [texts.required] }),
    ...(phone && !InputValidator.isPhone(phone) && { phone: [texts.phone] }),
    ...(birthday &&
      !isBirthdayLocked &&
      !InputValidator.isBirthday(birthday) && { birthday: [texts.birthday] }),
  };
}

/**
 * The body has its own spelling of the name keys and wants hyphens in the birthday: 03/01/1978
 * goes out as 03-01-1978.
 */
export const bodyOf = ({ firstName, lastName, email, phone, birthday }: MyDetails) => ({
  firstname: firstName,
  lastname: lastName,
  email,
  birthday: birthday.replaceAll('/', '-'),
  phone,
});
