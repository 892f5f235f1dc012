/*
 * Checks how dates get into the membership texts and what is dropped when one is missing.
 */
import { pauseMessage, withDate } from './membershipTexts';

// The row with $35.00 and $75.00 shows that a dot inside an amount ends no sentence.
it.each([
  ['Done. Not charged until {0}.', 'May 1', 'Done. Not charged until May 1.'],
  ['Done. Not charged until {0}.', '', 'Done.'],
  ['It ends on {0}. Changed your mind? Stay.', '', 'Changed your mind? Stay.'],
  ['From {0} you pay $35.00 monthly. Stay for $75.00.', '', 'Stay for $75.00.'],
  ['Valid until {0}', '', ''],
])('fills "%s" with "%s"', (template, date, text) => expect(withDate(template, date)).toBe(text));

// One missing or unreadable end empties the whole message.
it.each([
  ['2031-05-01T00:00:00Z', '2031-05-29', 'From May 01 to May 29'],
  [undefined, '2031-05-29', ''],
  ['2031-05-01', 'soon', ''],
])('tells of a pause from %s to %s', (start, end, text) => {
  expect(pauseMessage('From {0} to {1}', start, end)).toBe(text);
});
