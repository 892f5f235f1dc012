/*
 * Checks which address each landing screen loads and what it does when the page moves to an agreed
 * address. The web view is replaced by a mock, so a test reads the address from the mock's last
 * props and plays the page by calling its navigation callback.
 */
import { act } from '@testing-library/react-native';

import { goBack } from '@/navigation/go';
import type { ScreenProps } from '@/navigation/parameters';
import { openUrl } from '@/platform/openUrl';
import type { WebViewProps } from '@/platform/webView/types';

import { renderScreen } from '../../../../tests/renderScreen';

import { PlenivoMembershipsLandingScreen, PlenivoProPlusFounderLandingScreen } from './LandingScreens';

/**
 * Records the props and draws nothing. Jest lifts jest.mock above this line and lets a factory use
 * such a variable only if its name starts with "mock".
 */
const mockPage = jest.fn((_: Partial<WebViewProps> & { url: string }) => null);
jest.mock('@/components/VqWebView/VqWebView', () => ({
  // The wrapper looks mockPage up when the view is drawn; at import time it is not yet set.
  VqWebView: (props: { url: string }) => mockPage(props),
}));
jest.mock('@/navigation/go');
jest.mock('@/platform/openUrl');

const SITE = 'https://www.velmora.example';
const page = () => mockPage.mock.lastCall![0];
/**
 * Reports the address twice, while loading and once loaded, so an action that ran on both would
 * show up in the counts.
 */
function visit(url: string) {
  for (const loading of [true, false])
    act(() => page().onNavigationStateChange?.({ url, loading, title: '' }));
}
function openLanding(membershipType?: string) {
  const props = { route: { params: { membershipType } } } as ScreenProps<'PlenivoMembershipsLandingScreen'>;
  renderScreen(<PlenivoMembershipsLandingScreen {...props} />);
}

// Clears recorded calls but keeps the implementations; otherwise calls of goBack would add up
// across tests.
beforeEach(() => jest.clearAllMocks());

// The last case shows that a type is escaped into a single path segment: its slash, question mark
// and equals sign cannot alter the address.
it.each([
  [undefined, '/tressary/memberships?embed=true'],
  ['Plenivo Plus', '/plenivo-plus?embed=true'],
  ['plenivo-pro', '/tressary/memberships/plenivo-pro?embed=true'],
  ['../cart?x=', '/tressary/memberships/..%2Fcart%3Fx%3D?embed=true'],
])('loads the page of %s', (type, path) => {
  openLanding(type);
  expect(page().url).toBe(SITE + path);
});

// The number ends at the first non-digit, so the 4 of utm_term stays out. With no digits after
// "tel", a default number is dialed.
it.each([
  ['&embedRedirect=tel15550100123', '+15550100123'],
  ['&utm_source=hotel&embedRedirect=tel15550100123&utm_term=4', '+15550100123'],
  ['&embedRedirect=tel', '+1 (555) 010-0199'],
])('closes once and calls for %s', (ending, number) => {
  openLanding('hotel');
  visit(page().url + ending);
  expect(goBack).toHaveBeenCalledTimes(1);
  expect(jest.mocked(openUrl).mock.calls).toEqual([[`telprompt:${number}`]]);
});

// A campaign value alone must leave the page open; only the call marker behind it closes the page.
it('knows the founders’ page, whose address has no query, with a campaign’s values too', () => {
  const props = {
    route: { params: { location: 'astoria' } },
  } as ScreenProps<'PlenivoProPlusFounderLandingScreen'>;
  renderScreen(<PlenivoProPlusFounderLandingScreen {...props} />);
  visit(`${page().url}?utm_source=mail`);
  expect(goBack).not.toHaveBeenCalled();
  visit(`${page().url}?utm_source=mail&embedRedirect=tel1555`);
  expect(goBack).toHaveBeenCalledTimes(1);
});
