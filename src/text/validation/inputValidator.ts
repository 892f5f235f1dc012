import { z } from 'zod';

const email = z.email();

const numbersOfDate = (text: string) =>
  text
    .split('/')
    .map(Number)
    .filter((part) => !Number.isNaN(part));

/** Checks of single values. */
export const InputValidator = {
  isPhone: (text: string) => text.replace(/\D/g, '').length === 10,
  isEmail: (text: string) => email.safeParse(text).success,
  password: (text: string) => text.length >= 8,

  /** A first look at "03/15/1990": lets 02/31 and 00/00 pass, see `isBirthday`. */
  dateAsMMddYYYY(text: string) {
    const parts = numbersOfDate(text);
    const [month, day, year] = parts as [number, number, number];
    return (
      parts.length === 3 &&
      month >= 0 &&
      month <= 12 &&
      day >= 0 &&
      day <= 31 &&
      year >= 1800 &&
      year < new Date().getFullYear()
    );
  },

  /** What a form should ask of a birthday: a day that was in the calendar. */
  isBirthday(text: string) {
    const [month = NaN, day = NaN, year = NaN] = numbersOfDate(text);
    const date = new Date(year, month - 1, day);
    return InputValidator.dateAsMMddYYYY(text) && date.getMonth() === month - 1 && date.getDate() === day;
  },
};
