import { apiAddress } from '../apiAddress';
import { buildSettings } from '../settings';

import type { AnalyticsClient } from './types';

function send(call: string, content: object) {
  // The maker's own back end has no place for events.
  if (buildSettings.API_URL) return;
  const body = JSON.stringify({ call, ...content });
  const headers = { 'Content-Type': 'application/json' };
  fetch(`${apiAddress()}/events`, { method: 'POST', headers, body, keepalive: true }).catch(() => {});
}

/** Without a key for the service, events go to the log of the local back end. */
export const localClient: AnalyticsClient = {
  track: (name, properties) => send('track', { name, properties }),
  screen: (name, properties) => send('screen', { name, properties }),
  identify: (userId) => send('identify', { userId }),
  forgetCustomer: () => send('reset', {}),
  setCampaign: (campaign) => send('campaign', { campaign }),
};
