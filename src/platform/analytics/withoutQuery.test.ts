import type { SegmentEvent } from '@segment/analytics-react-native';

import { withoutQuery } from './withoutQuery';

it.each([
  ['Deep Link Opened', 'https://velmora.example/signin'],
  ['Site Message - Clicked', 'https://velmora.example/signin?magicCode=secret'],
])('reports %s with the address %s', (event, url) => {
  const properties = { url: 'https://velmora.example/signin?magicCode=secret', referring_application: '' };
  const reported = withoutQuery({ type: 'track', event, properties } as SegmentEvent);
  expect(reported).toMatchObject({ event, properties: { url, referring_application: '' } });
});
