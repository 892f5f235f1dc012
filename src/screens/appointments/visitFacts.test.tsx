import { screen } from '@testing-library/react-native';

import { DetailsSection } from '@/components/AppointmentSummary';
import type { AppointmentDetailsRecord } from '@/data/records/appointment';

import { renderScreen } from '../../../tests/renderScreen';
import { describeInTimeZones } from '../../../tests/timeZone';

import { summaryOf } from './visitFacts';

describeInTimeZones('a phone', () => {
  beforeEach(() => jest.useFakeTimers({ now: new Date('2026-12-20T13:00:00Z') }));
  afterEach(() => jest.useRealTimers());

  it.each([
    { salon: 'New York', startsAt: '2026-12-22T12:00:00Z', startTime: '7:00 am', link: 'TEXT US' },
    { salon: 'New York', startsAt: '2026-12-22T14:00:00Z', startTime: '9:00 am', link: 'CALL US 555' },
    { salon: 'Berlin', startsAt: '2026-12-22T12:00:00Z', startTime: '1:00 pm', link: 'TEXT US' },
    { salon: 'Berlin', startsAt: '2026-12-22T14:00:00Z', startTime: '3:00 pm', link: 'CALL US 555' },
  ])('offers "$link" for a visit in $salon at $startTime', ({ link, startsAt, startTime }) => {
    const record = { appointment: { startsAt, startTime }, location: { phone: '555' } };
    renderScreen(<DetailsSection {...summaryOf(record as AppointmentDetailsRecord)} showPhone />);
    expect(screen.getByText(link)).toBeVisible();
  });
});
