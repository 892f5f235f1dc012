/*
 * Checks that an open page outlives the failed session request of a second web view above it, and
 * the closing of that view.
 */
import { act, screen } from '@testing-library/react-native';

import { getSessionIdForWebview } from '@/data/requests/session';

import { storeOf } from '../../../tests/localStore';
import { renderScreen } from '../../../tests/renderScreen';

import { VqWebView } from './VqWebView';

// A plain string renders as a host element of that type, which `shownPages` can look up and whose
// props can be read.
jest.mock('@/platform/webView/WebView', () => ({ WebView: 'WebView' }));
jest.mock('@/platform/network', () => ({ useInternetReachable: () => true }));

const shownPages = () => screen.UNSAFE_root.findAllByType('WebView' as any);

it('keeps its page while another one opens above it and fails', async () => {
  const { store, world } = await storeOf('plus');
  const pages = (isSecondOpen: boolean) => (
    <>
      <VqWebView url="https://www.velmora.example/faq" />
      {isSecondOpen && <VqWebView url="https://www.velmora.example/terms" />}
    </>
  );
  renderScreen(pages(false), { store });
  await screen.findByRole('progressbar');
  await act(async () => {});
  const [page] = shownPages();
  expect(page!.props.source.headers.Cookie).toContain('connect.sid=');

  // Fails the next session request once. The first view has its answer by now, so this hits the
  // second one.
  world.interferences.push({ path: '/getSessionIdForWebview', query: [], timesLeft: 1, status: 500 });
  screen.rerender(pages(true));
  await screen.findByText('This content is having a bad hair day.', { exact: false });
  expect(shownPages()).toHaveLength(1);
  // Compares the instance: a page mounted anew with equal props would fail here.
  expect(shownPages()[0]).toBe(page);
  screen.rerender(pages(false));
  // Closing the second view resets the request's shared status, and the first view must not react
  // to that.
  expect(store.getState().statusReducer[getSessionIdForWebview.requestName]?.status).toBe('NOT_STARTED');
  expect(shownPages()).toHaveLength(1);
  expect(shownPages()[0]).toBe(page);
});
