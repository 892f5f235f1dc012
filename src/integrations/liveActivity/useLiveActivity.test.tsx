import { NativeModules } from 'react-native';

import { RestClient } from '@/data/api/restClient';
import { getFeatureFlags } from '@/data/requests/settings';
import { configureStore } from '@/data/store/configureStore';
import { analytics } from '@/platform/analytics';

import { renderScreenHook } from '../../../tests/renderScreen';

import { useLiveActivity } from './useLiveActivity';

jest.mock('@/platform/analytics', () => ({ analytics: { track: jest.fn() } }));

function setUp({ isEnabled = true, shouldStartLiveActivity = true } = {}) {
  const running: string[] = [];
  NativeModules.LiveActivityModule = {
    listAllActivities: async () => [...running],
    startActivity: async (id: string) => {
      running.push(id);
      return `token-${id}`;
    },
  };
  const sent = jest
    .spyOn(RestClient, 'execute')
    .mockImplementation(async ({ path }) =>
      path.includes('Status') ? { appointmentFlowState: 'CHECKED-IN', shouldStartLiveActivity } : undefined,
    );
  const { store } = configureStore();
  store.dispatch(getFeatureFlags.success({ settings: { isLiveActivitiesEnabled: isEnabled } }));
  const { result } = renderScreenHook(useLiveActivity, {
    store,
  });
  const uploads = () => sent.mock.calls.filter(([{ method }]) => method === 'POST').map(([{ body }]) => body);
  return { ...result.current, running, sent, uploads };
}

beforeEach(() => jest.clearAllMocks());

it('starts one activity and uploads its token, however often it is asked', async () => {
  const { startActivity, running, sent, uploads } = setUp();
  await Promise.all([startActivity('123'), startActivity('123')]);
  await startActivity('124');
  expect(running).toEqual(['123']);
  expect(uploads()).toEqual([{ pushToken: 'token-123' }]);
  expect(sent.mock.calls[0]![0].queryParams).toEqual({ appointmentId: 123 });
  expect(analytics.track).toHaveBeenCalledTimes(1);
});

it.each([
  ['the flag is off', { isEnabled: false }],
  ['the back end wants none', { shouldStartLiveActivity: false }],
])('starts nothing when %s', async (_, options) => {
  const { startActivity, running, uploads } = setUp(options);
  await startActivity('123');
  expect([running, uploads()]).toEqual([[], []]);
});

it('survives a build without the module', async () => {
  const log = jest.spyOn(console, 'error').mockImplementation();
  const { startActivity } = setUp();
  delete NativeModules.LiveActivityModule;
  await expect(startActivity('123')).resolves.toBeUndefined();
  expect(log).toHaveBeenCalledWith(expect.stringContaining('startActivity Error: '));
});
