/*
 * Takes the link handler that the hook passes to pushMessaging.start, feeds it four addresses and
 * counts the reports to Logger. An own address that opens and the dismiss address give none; an
 * own address that fails to open and a foreign one give one each.
 */
import { Logger } from '@/platform/crashReporting';
import { openUrl } from '@/platform/openUrl';
import { pushMessaging } from '@/platform/pushMessaging';

import { renderScreenHook } from '../../../tests/renderScreen';

import { usePushLinks } from './usePushLinks';

jest.mock('@/platform/openUrl', () => ({ openUrl: jest.fn() }));

afterEach(() => jest.restoreAllMocks());

it.each([
  { url: 'https://www.velmora.example/shop?code=secret', opens: true, reports: 0 },
  { url: 'https://www.velmora.example/shop?code=secret', opens: false, reports: 1 },
  { url: 'https://elsewhere.example/shop?code=secret', opens: true, reports: 1 },
  { url: 'http://iterable//dismiss', opens: false, reports: 0 },
])('reports $url $reports times when the system answers $opens', async ({ url, opens, reports }) => {
  const start = jest.spyOn(pushMessaging, 'start').mockImplementation();
  const report = jest.spyOn(Logger, 'captureMessage').mockImplementation();
  jest.spyOn(pushMessaging, 'getLastCampaignId').mockResolvedValue(undefined);
  // The handler also prints its report, which would clutter the test output.
  jest.spyOn(console, 'error').mockImplementation();
  jest.mocked(openUrl).mockResolvedValue(opens);
  renderScreenHook(usePushLinks);

  // Awaited because the report follows only after openUrl has answered.
  await start.mock.lastCall![0].onLink(url);
  expect(report).toHaveBeenCalledTimes(reports);
  expect(JSON.stringify(report.mock.calls)).not.toContain('secret');
});
