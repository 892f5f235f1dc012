import type { SegmentEvent } from '@segment/analytics-react-native';

import { CAMPAIGN_KEYS } from './campaignKeys';

/**
 * The service's client reports opened links by itself, and their queries can hold one-time sign-in codes. Only the
 * campaign's values stay.
 */
export function withoutSecrets(event: SegmentEvent): SegmentEvent {
  if (!('event' in event) || event.event !== 'Deep Link Opened') return event;
  const { url, ...properties } = event.properties ?? {};
  const [page, query = ''] = String(url).split(/[?#]/);
  const campaign = query.split('&').filter((pair) => CAMPAIGN_KEYS.some((key) => pair.startsWith(`${key}=`)));
  return {
    ...event,
    properties: { ...properties, url: `${page}${campaign.length ? '?' : ''}${campaign.join('&')}` },
  };
}
