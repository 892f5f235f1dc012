/*
 * Checks the way of a birthday from the stored record through the form to the request body, and
 * which entries `checkDetails` refuses.
 */
import { describeInTimeZones } from '../../../../tests/timeZone';

import { bodyOf, checkDetails, myDetailsOf } from './myDetails';

const person = { firstName: 'Lorna', lastName: 'Whitfield', email: 'lorna@velmora.example' };

// Read as a moment, 23:30 UTC on 1 March is already 2 March further east, and midnight UTC is
// still 28 February further west. The day must not move either way.
describeInTimeZones('a stored birthday', () =>
  it.each(['1978-03-01', '1978-03-01T00:00:00.000Z', '1978-03-01T23:30:00Z'])(
    '%s is saved as the same day',
    (birthday) => expect(bodyOf(myDetailsOf({ ...person, birthday })).birthday).toBe('03-01-1978'),
  ),
);

// Each row overrides part of `person`, who has neither phone nor birthday, so the rows also show
// that these two may stay empty.
it.each([
  [{ phone: '4155550100', birthday: '02/29/1992' }, {}],
  [
    { firstName: ' ', lastName: '' },
    { firstName: ['Required'], lastName: ['Required'] },
  ],
  [{ phone: '41555' }, { phone: ['Phone is not valid'] }],
  [{ birthday: '02/31/1990' }, { birthday: ['Birthday is not valid'] }],
  [{ birthday: '07/14/19' }, { birthday: ['Birthday is not valid'] }],
])('checks %j', (entered, errors) =>
  expect(checkDetails({ ...myDetailsOf(person), ...entered }, false)).toEqual(errors),
);

it('lets a customer save whose locked birthday would not pass', () =>
  expect(checkDetails(myDetailsOf({ ...person, birthday: '1700-01-01' }), true)).toEqual({}));
