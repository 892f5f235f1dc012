import type { SegmentEvent } from '@segment/analytics-react-native';

import { withoutSecrets } from './withoutSecrets';

const LINK = 'https://velmora.example/signin?utm_source=mail&magicCode=secret&utm_term=4#top';

it.each([
  ['Deep Link Opened', 'https://velmora.example/signin?utm_source=mail&utm_term=4'],
  ['Site Message - Clicked', LINK],
])('reports %s with the address %s', (event, url) => {
  const properties = { url: LINK, referring_application: '' };
  const reported = withoutSecrets({ type: 'track', event, properties } as SegmentEvent);
  expect(reported).toMatchObject({ event, properties: { url, referring_application: '' } });
});
