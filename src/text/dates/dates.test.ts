import { describeInTimeZones } from '../../../tests/timeZone';

import {
  birthdayFormatter,
  formatDate,
  formatDateRange,
  fromCalDate,
  getCalendarDisabledDates,
  getCalendarDisabledDays,
  getDateByDaysFromToday,
  getDiffInMinutes,
  isBetween,
  nextAppointmentDateFormatter,
  nextBillingDateFormatter,
  onSalonClock,
  seeMyColorDateFormat,
  smsAppointmentFormatter,
  toCalDate,
  upcomingAppointmentTimeFormatter,
} from '.';

const visit = '2025-03-07T09:05:00';

describeInTimeZones('dates', () => {
  it('runs in a zone of its own', () => {
    expect(new Date(2025, 0, 1).getTimezoneOffset()).not.toBe(0);
  });

  it.each([
    ['2025-03-07', 'a day'],
    ['20250307', 'compact digits'],
    ['2025-03-07T00:00:00', 'a local time'],
  ])('keeps the day of %s, %s', (text) => {
    expect(formatDate(text, 'APPOINTMENT_DETAILS_FORMAT')).toBe('Fri, Mar 07');
  });

  it.each(['20250307', '2025-03-07', '2025-03-07T23:30:00Z', '2025-03-07T00:10:00.000Z', 20250307])(
    'reads the billing day %s without a shift',
    (day) => {
      expect(seeMyColorDateFormat(day)).toBe('3/7/2025');
      expect(nextBillingDateFormatter(day)).toBe('Mar 7, 2025');
    },
  );

  it('sends and reads calendar days', () => {
    expect(toCalDate(fromCalDate(20250330))).toBe('20250330');
    expect(fromCalDate('20250330')).toEqual(new Date(2025, 2, 30));
    expect(fromCalDate(20250231).getTime()).toBeNaN();
  });

  it('writes times with and without the zero', () => {
    expect(upcomingAppointmentTimeFormatter(visit)).toBe('09:05 am');
    expect(smsAppointmentFormatter(visit)).toBe('3/7 at 9:05 AM');
    expect(smsAppointmentFormatter(visit, '9:30 am')).toBe('3/7 at 9:30 AM');
    expect(formatDate(visit, 'CONFIRM_VIDEO_CONSULTATION_APPOINTMENT_DATE')).toBe('Friday Mar 7th at 9:05am');
  });

  it.each([
    ['2025-02-28', '2025-03-03', 'Feb 28 - Mar 03'],
    ['2025-03-07', '2025-03-12', 'Mar 07 - 12'],
    ['2025-03-07', undefined, 'Mar 07'],
    [undefined, 'soon', ''],
  ])('shows the range %s to %s as "%s"', (start, end, text) => {
    expect(formatDateRange(start, end)).toBe(text);
  });

  it('greys out weekdays over the change to summer time', () => {
    const days = getCalendarDisabledDays('2025-03-03', new Date(2025, 3, 1, 0, 30), [1, 7]);
    expect(Object.keys(days)).toEqual([
      '2025-03-03',
      '2025-03-09',
      '2025-03-10',
      '2025-03-16',
      '2025-03-17',
      '2025-03-23',
      '2025-03-24',
      '2025-03-30',
      '2025-03-31',
    ]);
    expect(days['2025-03-03']).toEqual({ disabled: true });
  });

  it('greys out nothing without weekdays, without dates or backwards', () => {
    expect(getCalendarDisabledDays('2025-03-03', '2025-04-01', [])).toEqual({});
    expect(getCalendarDisabledDays('2025-04-01', '2025-03-03', [1])).toEqual({});
    expect(getCalendarDisabledDates()).toEqual({});
    expect(getCalendarDisabledDates(['2025-12-25'])).toEqual({ '2025-12-25': { disabled: true } });
  });

  describe('with the clock at noon on 7 March', () => {
    let now: Date;
    const after = (seconds: number) => new Date(now.getTime() + seconds * 1000);
    beforeEach(() => {
      now = new Date(2025, 2, 7, 12);
      jest.useFakeTimers({ now });
    });
    afterEach(() => jest.useRealTimers());

    it.each([
      [24 * 3600, undefined, 'ON March 8, 2025'],
      [24 * 3600 - 60, undefined, 'IN 23 HOURS'],
      [3600, undefined, 'IN 1 HOURS'],
      [3570, undefined, 'IN 59 MINUTES'],
      [30, undefined, ''],
      [-600, undefined, ''],
      [-600, 3600, 'Happening now'],
      [-600, -60, ''],
    ])('titles an appointment in %i seconds, ending in %s: "%s"', (start, end, title) => {
      expect(nextAppointmentDateFormatter(after(start), end && after(end))).toBe(title);
    });

    it('counts today as the first day', () => {
      expect(getDateByDaysFromToday(1)).toEqual(now);
      expect(getDateByDaysFromToday(30)).toEqual(new Date(2025, 3, 5, 12));
    });
  });
});

it('shows nothing for a date that is missing or unreadable', () => {
  expect([undefined, null, '', 'tomorrow'].map((date) => formatDate(date, 'MONTH_FORMAT'))).toEqual([
    '',
    '',
    '',
    '',
  ]);
});

it.each([
  ['', ''],
  ['0', '0'],
  ['031', '03/1'],
  ['0315', '03/15'],
  ['03151', '03/15/1'],
  ['03/15/19901', '03/15/1990'],
])('masks the birthday %s as %s', (typed, shown) => {
  expect(birthdayFormatter(typed)).toBe(shown);
});

it.each([
  ['()', false, false],
  ['[]', true, true],
  ['(]', false, true],
  ['[)', true, false],
] as const)('%s lets in the start: %s, the end: %s', (inclusivity, start, end) => {
  const [first, last] = ['2025-03-07', '2025-03-12'];
  expect(isBetween(first, first, last, inclusivity)).toBe(start);
  expect(isBetween(last, first, last, inclusivity)).toBe(end);
  expect(isBetween('2025-03-08', first, last, inclusivity)).toBe(true);
});

it('refuses other brackets', () => {
  expect(() => isBetween('2025-03-08', '2025-03-07', '2025-03-12', '{}' as '()')).toThrow(
    'Inclusivity parameter must be one of (), [], (], [)',
  );
});

it.each([
  [90, 2],
  [89, 1],
  [-90, -1],
])('rounds %i seconds to %i minutes', (seconds, minutes) => {
  expect(getDiffInMinutes(seconds * 1000, 0)).toBe(minutes);
});

describeInTimeZones('a visit on the salon’s clock', () => {
  it.each([
    ['2026-12-23T21:30:00Z', '4:30 pm', '12/23/2026', 'New York'],
    ['2026-12-24T04:30:00Z', '8:30 PM', '12/23/2026', 'Los Angeles, past midnight in Greenwich'],
    ['2026-07-02T07:15:00Z', '9:15 pm', '7/1/2026', 'Honolulu'],
    ['2026-12-23T17:05:00Z', '12:05 pm', '12/23/2026', 'noon in New York'],
    ['2026-12-23T12:00:00', 'soon', '12/23/2026', 'no clock time'],
  ])('%s at %s is on %s: %s', (moment, startTime, day) => {
    expect(seeMyColorDateFormat(onSalonClock(moment, startTime))).toBe(day);
  });

  it('keeps the time of day', () => {
    expect(onSalonClock('2026-12-24T04:30:00Z', '8:30 pm')).toEqual(new Date(2026, 11, 23, 20, 30));
  });
});
