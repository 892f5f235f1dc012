/*
 * Renders the section with a fixed salon and service under a frozen clock, and checks which ways
 * to the salon it offers and what the text message says. The phone module is mocked, so a press
 * opens nothing and its arguments can be read.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';

import { openTextMessage } from '@/platform/phone';

import { renderScreen } from '../../../tests/renderScreen';

import { DetailsSection } from './DetailsSection';

jest.mock('@/platform/phone');

type Props = ComponentProps<typeof DetailsSection>;

const SALON = { name: 'Union Square', phone: '(212) 555-0142', geolocation: { lat: 40.7, long: -74 } };
/**
 * Counts from 8:00 on 20 December 2026, as month 11 is December. inHours(0) is the frozen present,
 * so 47 and 49 lie on either side of the two-day limit.
 */
const inHours = (hours: number) => new Date(2026, 11, 20, 8 + hours);
const show = (props: Props) =>
  renderScreen(
    <DetailsSection selectedLocation={SALON} selectedFinalService={{ name: 'Gloss' }} {...props} />,
  );

beforeEach(() => jest.useFakeTimers({ now: inHours(0) }));
afterEach(() => jest.useRealTimers());

// Without buttons, a visit that is soon gets no call link in place of the text link, even though
// showPhone is set.
it.each<[string, Props, links: string[]]>([
  ['soon', { selectedDate: inHours(47), showPhone: true }, ['GET DIRECTIONS', 'TEXT US']],
  ['later', { selectedDate: inHours(49), showPhone: true }, ['GET DIRECTIONS', 'CALL US (212) 555-0142']],
  ['later, without the phone', { selectedDate: inHours(49), hideMap: true }, []],
  [
    'soon, without buttons',
    { selectedDate: inHours(1), showPhone: true, noButtons: true },
    ['GET DIRECTIONS'],
  ],
  ['at a salon without phone or position', { selectedDate: inHours(1), selectedLocation: { phone: '' } }, []],
])('offers the ways to the salon for a visit %s', (_, props, links) => {
  show(props);
  // Compares the whole list, so an extra link or another order fails as well.
  expect(screen.queryAllByText(/DIRECTIONS| US/).map(({ props }) => props.children)).toEqual(links);
});

it.each([
  { selectedTime: '1:30 pm', when: '12/21 at 1:30 PM' },
  { selectedTime: undefined, when: '12/21' },
])('writes to the salon of $when', ({ selectedTime, when }) => {
  show({
    selectedDate: '2026-12-21',
    selectedTime,
    customerName: 'Nora',
    addOnTreatments: [{ name: 'Blowout' }],
  });
  fireEvent.press(screen.getByText('TEXT US'));
  expect(openTextMessage).toHaveBeenLastCalledWith(
    SALON.phone,
    `Hi Union Square, this is Nora and I am scheduled for a Gloss + Blowout on ${when}.`,
  );
  // The service has no minutes here, so no estimate may appear.
  expect(screen.queryByText(/Estimated/)).toBeNull();
});
