/*
 * Checks how the permission's state and the options decide whether the customer is asked, sent to
 * the settings or located. The location library is replaced and the opening of the settings is
 * stubbed, so the code between them, with its race against the timeout, runs for real.
 */
import * as Location from 'expo-location';
import { Linking } from 'react-native';

import { askForGeolocationPermission, getCurrentPosition } from '.';

jest.mock('expo-location', () => ({
  getForegroundPermissionsAsync: jest.fn(),
  requestForegroundPermissionsAsync: jest.fn(),
  getCurrentPositionAsync: jest.fn(),
}));
const device = jest.mocked(Location);
/**
 * `canAskAgain` alone tells a refusal that can still be changed by asking from one for good.
 */
const permission = {
  granted: { granted: true, canAskAgain: true },
  denied: { granted: false, canAskAgain: true },
  blocked: { granted: false, canAskAgain: false },
} as Record<string, any>;

let openSettings: jest.SpyInstance;
beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(console, 'error').mockImplementation();
  openSettings = jest.spyOn(Linking, 'openSettings').mockResolvedValue();
  // Requests are granted unless a test says otherwise, so the 'denied' case that may ask ends with
  // a position.
  device.requestForegroundPermissionsAsync.mockResolvedValue(permission.granted!);
  device.getCurrentPositionAsync.mockResolvedValue({
    coords: { latitude: 40.7, longitude: -74 },
  } as Location.LocationObject);
});

it.each([
  ['granted', {}, { position: { lat: 40.7, long: -74 }, asks: 0 }],
  ['denied', {}, { position: null, asks: 0 }],
  ['denied', { shouldAskForPermission: true }, { position: { lat: 40.7, long: -74 }, asks: 1 }],
])('%s, asked with %j', async (status, options, { position, asks }) => {
  device.getForegroundPermissionsAsync.mockResolvedValue(permission[status]!);
  expect(await getCurrentPosition(options)).toEqual(position);
  expect(device.requestForegroundPermissionsAsync).toHaveBeenCalledTimes(asks);
});

it('gives up on a device that finds no position', async () => {
  jest.useFakeTimers();
  device.getForegroundPermissionsAsync.mockResolvedValue(permission.granted!);
  // This promise never settles, which leaves only the timeout to end the race.
  device.getCurrentPositionAsync.mockReturnValue(new Promise(() => {}));
  const position = getCurrentPosition();
  // The timer is set only after the permission has been awaited. The async form lets such pending
  // promises run first; a plain advance would pass before there was a timer.
  await jest.advanceTimersByTimeAsync(3000);
  expect(await position).toBeNull();
  jest.useRealTimers();
});

it.each([
  ['granted', true, 'unavailable', 0],
  ['blocked', false, 'unavailable', 0],
  ['blocked', true, 'blocked', 1],
])('%s, may go to the settings: %s', async (status, shouldGoToSettings, answer, visits) => {
  device.getForegroundPermissionsAsync.mockResolvedValue(permission[status]!);
  expect(await askForGeolocationPermission({ shouldGoToSettings })).toBe(answer);
  expect(openSettings).toHaveBeenCalledTimes(visits);
});
