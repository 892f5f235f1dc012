import type { SegmentEvent } from '@segment/analytics-react-native';

/** The service's client reports opened links by itself, and their queries can hold one-time sign-in codes. */
export function withoutQuery(event: SegmentEvent): SegmentEvent {
  if (!('event' in event) || event.event !== 'Deep Link Opened') return event;
  const { url, ...properties } = event.properties ?? {};
  return { ...event, properties: { ...properties, url: String(url).split('?')[0] } };
}
