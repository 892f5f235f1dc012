/*
 * Checks that RuledPage acts once per visit, by calling the callbacks it last gave to the mocked
 * web view and return hook.
 */
import { act, render } from '@testing-library/react-native';

import { VqWebView } from '@/components/VqWebView';
import { useReturn } from '@/navigation/useReturn';
import { buildSettings } from '@/platform/settings';

import { RuledPage } from './RuledPage';

jest.mock('@/components/VqWebView/VqWebView', () => ({ VqWebView: jest.fn(() => null) }));
jest.mock('@/navigation/useReturn');

const offer = { url: `${buildSettings.WEB_URL_WWW}/offer`, title: '' };
const report = (loading: boolean) =>
  jest.mocked(VqWebView).mock.lastCall![0].onNavigationStateChange!({ ...offer, loading });
const comeBack = () => jest.mocked(useReturn).mock.lastCall![0]!();

it('leads away once for each choice, also where the customer is back before that page has loaded', () => {
  const openOffer = jest.fn();
  render(<RuledPage url={buildSettings.WEBSITE_URL} rules={[['/offer', openOffer]]} />);
  report(true);
  // Inside one act the new visit is not drawn yet, so the late report still reaches the handler of
  // visit 0, which has already acted.
  act(() => {
    comeBack();
    report(false);
  });
  expect(openOffer).toHaveBeenCalledTimes(1);

  // Visit 1 is drawn by now, so the same address counts as a new choice.
  report(true);
  expect(openOffer).toHaveBeenCalledTimes(2);
});
