import { whenFree } from '../whenFree';

import type { AnalyticsClient } from './types';

const later =
  <Content extends unknown[]>(report: (...content: Content) => void) =>
  (...content: Content) =>
    whenFree(() => report(...content));

/** The customer waits for what she tapped, not for the report of it. */
export const afterwards = (client: AnalyticsClient): AnalyticsClient => ({
  track: later(client.track),
  screen: later(client.screen),
  identify: later(client.identify),
  forgetCustomer: later(client.forgetCustomer),
  setCampaign: later(client.setCampaign),
});
