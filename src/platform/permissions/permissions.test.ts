import * as Notifications from 'expo-notifications';
import { Linking } from 'react-native';

import { askForPermission } from '.';

jest.mock('expo-notifications', () => ({
  getPermissionsAsync: jest.fn(),
  requestPermissionsAsync: jest.fn(),
}));
const device = jest.mocked(Notifications);

const undecided = { granted: false, canAskAgain: true };
const blocked = { granted: false, canAskAgain: false };
const granted = { granted: true, canAskAgain: true };

it.each([
  { name: 'asks who has not decided', before: undecided, after: granted, isGranted: true, questions: 1 },
  { name: 'leads who refused to the settings', before: blocked, after: blocked, questions: 0, visits: 1 },
  { name: 'asks nobody twice', before: granted, after: granted, isGranted: true, questions: 0 },
  { name: 'goes on where the system fails', before: undecided, fails: true, after: undecided, questions: 1 },
])('$name', async ({ before, after, fails, isGranted = false, questions, visits = 0 }) => {
  jest.clearAllMocks();
  jest.spyOn(console, 'error').mockImplementation();
  const openSettings = jest.spyOn(Linking, 'openSettings').mockResolvedValue();
  device.getPermissionsAsync.mockResolvedValueOnce(before as never).mockResolvedValue(after as never);
  device.requestPermissionsAsync.mockImplementation(async () => {
    if (fails) throw new Error('No service');
    return after as never;
  });
  expect(await askForPermission('PUSH_NOTIFICATIONS')).toBe(isGranted);
  expect(device.requestPermissionsAsync).toHaveBeenCalledTimes(questions);
  expect(openSettings).toHaveBeenCalledTimes(visits);
});
