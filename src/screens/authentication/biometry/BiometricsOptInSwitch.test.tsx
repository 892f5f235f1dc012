import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { openAppSettings } from '@/platform/appSettings';
import { getFaceIdPermission, requestFaceIdPermission } from '@/platform/biometry';

import { renderScreen } from '../../../../tests/renderScreen';

import { BiometricsOptInSwitch } from './BiometricsOptInSwitch';

jest.mock('@/platform/appSettings', () => ({ openAppSettings: jest.fn() }));
jest.mock('@/platform/biometry', () => ({
  getAvailableBiometryType: async () => 'face',
  getFaceIdPermission: jest.fn(),
  requestFaceIdPermission: jest.fn(),
}));

// Its timers would keep the test run alive.

/** On an iPhone the switch follows the system's permission, which only the settings take back. */
it.each([
  { before: 'denied', after: 'granted', wasOn: false, isOn: true, opensSettings: false },
  { before: 'denied', after: 'blocked', wasOn: false, isOn: false, opensSettings: false },
  { before: 'blocked', after: 'blocked', wasOn: false, isOn: false, opensSettings: true },
  { before: 'granted', after: 'granted', wasOn: true, isOn: true, opensSettings: true },
] as const)('from $before to $after', async ({ before, after, wasOn, isOn, opensSettings }) => {
  jest.mocked(openAppSettings).mockClear();
  jest.mocked(getFaceIdPermission).mockResolvedValue(before);
  jest.mocked(requestFaceIdPermission).mockResolvedValue(after);
  const onOptInChange = jest.fn();
  renderScreen(<BiometricsOptInSwitch onOptInChange={onOptInChange} />);
  fireEvent.press(await screen.findByRole('switch', { name: 'Use FaceID on next login', checked: wasOn }));
  await waitFor(() => expect(requestFaceIdPermission).toHaveBeenCalled());
  await screen.findByRole('switch', { checked: isOn });
  expect(onOptInChange).toHaveBeenLastCalledWith(isOn);
  expect(openAppSettings).toHaveBeenCalledTimes(Number(opensSettings));
});

it('says nothing to a new handler, whose owner may draw again for each word', async () => {
  jest.mocked(getFaceIdPermission).mockResolvedValue('granted');
  const draw = (onOptInChange: () => void) => <BiometricsOptInSwitch onOptInChange={onOptInChange} />;
  renderScreen(draw(jest.fn()));
  await screen.findByRole('switch', { checked: true });
  const next = jest.fn();
  screen.rerender(draw(next));
  expect(next).not.toHaveBeenCalled();
});
