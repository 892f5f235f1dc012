import type { Account } from './accounts';

/** A phone as the back end keeps it, with the country's digit before the ten that a customer types. */
export function phoneFrom(typed: unknown) {
  const digits = String(typed ?? '').replace(/\D/g, '');
  return digits.length === 10 ? `+1${digits}` : undefined;
}

/** A birthday comes as 1990-07-14 or as 07-14-1990. At noon it is the same day wherever the customer lives. */
function birthdayFrom(typed: unknown) {
  const parts = String(typed).split('-');
  const [year, month, day] = parts[0]?.length === 4 ? parts : [parts[2], parts[0], parts[1]];
  const birthday = `${year}-${month}-${day}T12:00:00Z`;
  return Number.isNaN(Date.parse(birthday)) ? {} : { birthday, formattedBirthday: `${month}/${day}/${year}` };
}

const isText = (value: unknown) => typeof value === 'string' && value.trim() !== '';

/** Takes over what customers may change themselves, under either spelling that the app uses. */
export function changeProfile(profile: Account['profile'], sent: Record<string, any>) {
  const { firstname, firstName = firstname, lastname, lastName = lastname, phone, birthday } = sent;
  Object.assign(
    profile,
    isText(firstName) && { firstName },
    isText(lastName) && { lastName },
    phone !== undefined && { phoneMobile: phoneFrom(phone) },
    birthdayFrom(birthday),
  );
}
