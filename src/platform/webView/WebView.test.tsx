/*
 * Checks which addresses the native web view is given and which ones screens hear of. The
 * library's view is replaced by a mock that draws nothing, so the tests read the props it got and
 * call its handlers as the library would.
 */
import { render, waitFor } from '@testing-library/react-native';
import { Linking, NativeModules } from 'react-native';
import { WebView as NativeWebView } from 'react-native-webview';

import { apiAddress } from '../apiAddress';
import { wholeAddress } from '../wholeAddress';

import { WebView } from './WebView';

jest.mock('react-native-webview', () => ({ WebView: jest.fn(() => null) }));

const LOCAL = 'http://192.168.1.20:8081';
NativeModules.SourceCode = { getConstants: () => ({ scriptURL: `${LOCAL}/index.bundle?platform=ios` }) };

async function open(uri: string) {
  const seen = jest.fn();
  // Cleared, so that the wait below can't be met by an earlier opening's call.
  const native = jest.mocked(NativeWebView as unknown as (props: any) => null).mockClear();
  render(<WebView source={{ uri, headers: { Cookie: 'a=1' } }} onNavigationStateChange={seen} />);
  // The view is loaded lazily, so it isn't there right after the first render.
  await waitFor(() => expect(native).toHaveBeenCalled());
  return { seen, ...native.mock.lastCall![0] };
}

it('finds the local back end on the computer that served the bundle', () => {
  expect(apiAddress()).toBe(`${LOCAL}/api`);
  expect(wholeAddress('/site/videos/a.mp4')).toBe(`${LOCAL}/site/videos/a.mp4`);
});

it('has the site’s pages from the local back end, while screens see the site’s addresses', async () => {
  const { source, onNavigationStateChange, seen } = await open('https://www.velmora.example/checkout?type=a');
  expect(source).toEqual({
    uri: `${LOCAL}/site/web/www.velmora.example/checkout?type=a`,
    headers: { Cookie: 'a=1' },
  });

  onNavigationStateChange({ url: `${LOCAL}/site/web/www.velmora.example/confirmation` });
  expect(seen).toHaveBeenCalledWith({ url: 'https://www.velmora.example/confirmation' });
  // An address outside the site passes unchanged.
  expect((await open('https://a.example.org/')).source.uri).toBe('https://a.example.org/');
});

// The last link is held back by openOutsideUrl, not by the view, which passes on whatever scheme
// it doesn't load itself.
it.each([
  { url: 'https://www.velmora.example/faq', loads: true, opens: false },
  { url: 'tel:+15550100199', loads: false, opens: true },
  { url: 'intent://scan#Intent;end', loads: false, opens: false },
])('a link to $url loads: $loads, opens outside: $opens', async ({ url, loads, opens }) => {
  const openURL = jest.spyOn(Linking, 'openURL').mockClear().mockResolvedValue(true);
  const { onShouldStartLoadWithRequest } = await open('https://www.velmora.example/');
  expect(onShouldStartLoadWithRequest({ url })).toBe(loads);
  expect(openURL.mock.calls).toEqual(opens ? [[url]] : []);
});
