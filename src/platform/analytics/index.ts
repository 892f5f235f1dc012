import { logError } from '../log';
import { buildSettings } from '../settings';

import { afterwards } from './afterwards';
import { localClient } from './localClient';
import type { AnalyticsClient } from './types';
import { withoutSecrets } from './withoutSecrets';

function segmentClient(writeKey: string): AnalyticsClient {
  // The vendor's ids need `crypto.getRandomValues`, which phones lack.
  const client = import('react-native-get-random-values')
    .then(() => import('@segment/analytics-react-native'))
    .then(({ createClient, Plugin, PluginType }) => {
      const created = createClient({
        writeKey,
        trackAppLifecycleEvents: true,
        trackDeepLinks: true,
        debug: false,
      });
      const type = PluginType.enrichment;
      created.add({ plugin: Object.assign(new Plugin(), { type, execute: withoutSecrets }) });
      return created;
    });
  client.catch((error) => logError('Analytics is off', error));
  type Client = Awaited<typeof client>;
  const call = (send: (client: Client) => unknown) => void client.then(send).catch(() => {});
  return {
    track: (name, properties) => call((segment) => segment.track(name, properties as never)),
    screen: (name, properties) => call((segment) => segment.screen(name, properties as never)),
    identify: (userId) => call((segment) => segment.identify(userId)),
    forgetCustomer: () =>
      call(async (segment) => {
        await segment.flush();
        await segment.reset();
      }),
    setCampaign: (campaign) => call((segment) => segment.context.set({ campaign } as never)),
  };
}

const client = buildSettings.SEGMENT_WRITE_KEY ? segmentClient(buildSettings.SEGMENT_WRITE_KEY) : localClient;

export const analytics = afterwards(client);
