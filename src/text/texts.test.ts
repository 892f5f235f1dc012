/*
 * Checks the helpers that turn raw values into the text on screen: prices, times, phone numbers,
 * addresses, query strings and codes. Most checks are tables with the input first and the expected
 * result last. The helpers answer unusable input differently, with an empty string, null or false,
 * so those rows matter to callers as much as the ordinary ones.
 */
import { getAddressWithDistance, getFullAddressFormatted, getReviewAppointmentAddress } from './addressTexts';
import { formatAppointmentTime, formatDaySection, formatTimeSection } from './appointmentTexts';
import { formatPhoneNumber, nationalPhone, phoneFormatter } from './phoneTexts';
import { formatPrice, formatPriceDecimals } from './prices';
import { getCustomerType, getGrayAmount, isOutOfStock, removeHTMLTags } from './productTexts';
import { applyQueryParams, objectToQuery } from './queryTexts';

// The minus goes before the dollar sign, thousands get no separator, and a missing price must not
// show as "$NaN".
it.each([
  [12.5, '$12.50'],
  [-5, '-$5.00'],
  [0, '$0.00'],
  [1234.567, '$1234.57'],
  [undefined, ''],
  [NaN, ''],
])('formatPrice(%s) is "%s"', (price, text) => expect(formatPrice(price)).toBe(text));

// Cents are dropped when the rounded amount is whole: 99.999 rounds to 100.00 and shows as "$100",
// while 10.1 is padded to "$10.10".
it.each([
  [25, '$25'],
  [25.5, '$25.50'],
  [0, '$0'],
  [10.1, '$10.10'],
  [99.999, '$100'],
])('formatPriceDecimals(%s) is "%s"', (amount, text) => expect(formatPriceDecimals(amount)).toBe(text));

// 90 minutes are 1 × 60 + 30. The blank between hours and minutes is a non-breaking one, so an
// ordinary space in the expected text would fail.
it.each([
  [90, '1 hr\u00a030 min'],
  ['61', '1 hr\u00a01 min'],
  [120, '2 hrs'],
  [45, '45 min'],
  [0, null],
  ['soon', null],
])('formatAppointmentTime(%s) is "%s"', (minutes, text) => expect(formatAppointmentTime(minutes)).toBe(text));

it('lays out the date and time of an appointment', () => {
  const date = '2025-03-07';
  expect(formatTimeSection('9:05 AM', date)).toEqual({
    firstTimeRow: 'Fri, Mar 07',
    secondTimeRow: '9:05 AM',
  });
  // Without a time the full weekday takes the first row and the date moves down to the second.
  expect(formatTimeSection(null, date)).toEqual({ firstTimeRow: 'Friday', secondTimeRow: 'Mar 07' });
  expect(formatDaySection('9:05 AM', date, true)).toEqual({ firstDayRow: 'Friday, \nMar 07' });
});

// The mask is built from the digits alone, so it can be applied again to its own output. An
// eleventh digit is cut off.
it.each([
  ['', ''],
  ['1', '(1'],
  ['123', '(123'],
  ['1234', '(123) 4'],
  ['1234567', '(123) 456 7'],
  ['(123) 456 78901', '(123) 456 7890'],
])('masks the phone number "%s" as "%s"', (typed, shown) => expect(phoneFormatter(typed)).toBe(shown));

// Eleven digits are accepted with a leading 1, but not with a leading 2.
it.each([
  ['5551234567', '(555) 123-4567'],
  ['+1 555 123 4567', '+1 (555) 123-4567'],
  ['25551234567', ''],
  ['555123456', ''],
  [undefined, ''],
])('shows the stored number %s as "%s"', (stored, shown) => expect(formatPhoneNumber(stored)).toBe(shown));

it('writes addresses', () => {
  const address = { street1: '1 Main St', street2: '', city: ' Austin ', region: 'TX', postCode: '78701' };
  expect(getFullAddressFormatted(address)).toBe('1 Main St, Austin, TX 78701');
  expect(getFullAddressFormatted({ ...address, street2: 'Apt 4' }, true)).toBe(
    '1 Main St Apt 4\nAustin, TX 78701',
  );
  // One missing part voids the whole address instead of leaving a gap in it.
  expect(getFullAddressFormatted({ ...address, postCode: undefined })).toBeNull();
  expect(getAddressWithDistance('Austin', 'TX', 2.5)).toBe('Austin, TX (2.5 mi)');
  // A distance of 0 is treated like none at all.
  expect(getAddressWithDistance('Austin', 'TX', 0)).toBe('Austin, TX');
  const salon = { address1: '1 Main St', city: 'Austin', state: 'TX', zip: '78701' };
  expect(getReviewAppointmentAddress(salon)).toBe('1 Main St, Austin, TX 78701');
  expect(getReviewAppointmentAddress()).toBe('');
});

it('encodes the parameters of a path', () => {
  // The names come out sorted, an undefined value drops its name, and null leaves the name without
  // an equals sign.
  expect(applyQueryParams('/a', { lon: 2, code: 'a b&c', lat: 1, gone: undefined, bare: null })).toBe(
    '/a?bare&code=a%20b%26c&lat=1&lon=2',
  );
  expect(applyQueryParams('/a')).toBe('/a?');
});

it('joins a record unencoded', () => {
  expect(objectToQuery({ b: 'x y', a: '&' })).toBe('?b=x y&a=&');
  expect(objectToQuery({})).toBe(false);
  expect(objectToQuery(null)).toBe(false);
});

it('names what the back end sends as codes', () => {
  expect(['more_than_50', 'ALL', undefined].map(getGrayAmount)).toEqual([
    'Mostly Gray',
    'Not Sure',
    'Not Sure',
  ]);
  expect(getCustomerType('Return Buyer')).toEqual({ isRC: true, isFTV: false, isRV: false });
  // A customer without a type counts as isRV.
  expect(getCustomerType()).toEqual({ isRC: false, isFTV: false, isRV: true });
  expect(removeHTMLTags('<p>Soft <b class="x">gloss</b></p>')).toBe('Soft gloss');
});

it.each([
  [{ inventory_status: 'active' }, false],
  [{ inventory_status: 'sold_out' }, true],
  [{}, false],
  [undefined, false],
])('%p is out of stock: %s', (item, expected) => expect(isOutOfStock(item)).toBe(expected));

// Unlike formatPhoneNumber, this drops the country code and puts a blank before the last four
// digits. "+1" has nothing left after that.
it.each([
  ['+14155550100', '(415) 555 0100'],
  ['1 (415) 555-0100', '(415) 555 0100'],
  ['4155550100', '(415) 555 0100'],
  ['+1', ''],
  [null, ''],
])('takes nothing but the country off the phone number "%s"', (stored, shown) =>
  expect(nationalPhone(stored)).toBe(shown),
);
