import { PAYMENT_METHODS } from './paymentConstants';

interface Card {
  number: string;
  /** MM/YY */
  expiration: string;
  securityCode: string;
}

const BRANDS: [pattern: RegExp, brand: string][] = [
  [/^4/, PAYMENT_METHODS.visa],
  [/^(5[1-5]|2[2-7])/, PAYMENT_METHODS.master],
  [/^3[47]/, PAYMENT_METHODS.americanExpress],
  [/^(6011|65|64[4-9])/, PAYMENT_METHODS.discover],
  [/^35/, PAYMENT_METHODS.jcb],
];

const digitsOf = (text: string) => text.replace(/\D/g, '');

export const cardBrand = (number: string) => BRANDS.find(([pattern]) => pattern.test(digitsOf(number)))?.[1];

const isAmericanExpress = (number: string) => cardBrand(number) === PAYMENT_METHODS.americanExpress;

/** In groups of four, or as American Express prints them. */
export function formatCardNumber(text: string) {
  const digits = digitsOf(text);
  return isAmericanExpress(digits)
    ? [digits.slice(0, 4), digits.slice(4, 10), digits.slice(10, 15)].filter(Boolean).join(' ')
    : (digits.slice(0, 16).match(/\d{1,4}/g) ?? []).join(' ');
}

/** A browser fills in the whole year, and the customer may paste it. */
export function formatExpiration(text: string) {
  const digits = digitsOf(text)
    .replace(/^(\d\d)20(\d\d)$/, '$1$2')
    .slice(0, 4);
  return digits.length > 2 ? `${digits.slice(0, 2)}/${digits.slice(2)}` : digits;
}

/** Every second digit from the right counts double: a typing error breaks the sum. */
function hasValidSum(digits: string) {
  const sum = [...digits].reverse().reduce((total, digit, place) => {
    const value = Number(digit) * (place % 2 ? 2 : 1);
    return total + (value > 9 ? value - 9 : value);
  }, 0);
  return sum % 10 === 0;
}

function isStillGood(expiration: string, today: Date) {
  const [, month, year] = /^(0[1-9]|1[0-2])\/(\d\d)$/.exec(expiration) ?? [];
  return Boolean(month) && new Date(2000 + Number(year), Number(month), 1) > today;
}

/** What is wrong with a card, by field. */
export function cardProblems({ number, expiration, securityCode }: Partial<Card>, today = new Date()) {
  const digits = digitsOf(number ?? '');
  const isLongEnough = digits.length === (isAmericanExpress(digits) ? 15 : 16);
  return {
    number: !cardBrand(digits) || !isLongEnough || !hasValidSum(digits),
    expiration: !isStillGood(expiration ?? '', today),
    securityCode: (securityCode ?? '').length !== (isAmericanExpress(digits) ? 4 : 3),
  };
}
