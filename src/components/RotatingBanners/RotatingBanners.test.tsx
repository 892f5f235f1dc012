/*
 * Checks which site messages become banners, what a tap on a link reports, and how the slider's
 * height follows its message. One store serves all the tests and is filled before the first. The
 * last test replaces its messages, so a test added after it would no longer find the four from the
 * top.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import type { ReactTestRendererJSON } from 'react-test-renderer';

import { getForegroundData } from '@/data/requests/session';
import { configureStore } from '@/data/store/configureStore';
import { analytics } from '@/platform/analytics';
import { openUrl } from '@/platform/openUrl';

import { renderScreen } from '../../../tests/renderScreen';

import { RotatingBanners } from './RotatingBanners';

// Replaces `openUrl` with a mock, so a tap opens nothing and the call can be checked.
jest.mock('@/platform/openUrl');

const { store, restored } = configureStore();
/**
 * Topics are one string split at commas. In message 3 a space precedes "mobile-home", and the
 * cases below do not expect it under that topic. Message 4 has the topic as well, yet is expected
 * in no case.
 */
const siteMessages = [
  { id: 1, topics: 'mobile-home', message: 'Home' },
  { id: 2, topics: 'mobile-home,other', message: 'Home too' },
  { id: 3, topics: 'mobile-shop, mobile-home', message: 'Shop' },
  { id: 4, topics: 'mobile-home,json-msg', message: 'no JSON' },
];
/**
 * Has no topics, but is shown whatever topics the screen asks for.
 */
const extraSiteMessages = [{ topics: [], message: 'Only for <a href="velmora://quiz">you</a>' }];

beforeAll(async () => {
  // The restore has to be over before the messages go in.
  await restored;
  store.dispatch(getForegroundData.success({ siteMessages }));
});

// A message needs each topic asked for: "mobile-home" with "other" leaves only message 2. Without
// topics nothing is shown.
it.each([
  { topics: undefined, texts: [] },
  { topics: ['mobile-home'], texts: ['Home', 'Home too'] },
  { topics: ['mobile-home', 'other'], texts: ['Home too'] },
  { topics: ['mobile-shop'], texts: ['Shop'] },
])('shows the messages that carry all of $topics', ({ topics, texts }) => {
  renderScreen(<RotatingBanners topics={topics} />, { store });
  // The pattern skips empty texts, and `toEqual` checks the order along with the content.
  expect(screen.queryAllByText(/./).map((text) => String(text.props.children))).toEqual(texts);
  expect(screen.queryByTestId('rotating-banners') !== null).toBe(texts.length > 0);
});

it('reports a tap on a link with the place of its banner, and opens it', () => {
  const track = jest.spyOn(analytics, 'track');
  renderScreen(<RotatingBanners topics={['mobile-shop']} extraSiteMessages={extraSiteMessages} />, { store });
  // The event brings its own `preventDefault`, for a link's press handler to call. The only link
  // is in the extra message, so index 0 below means that it comes before "Shop".
  fireEvent.press(screen.getByRole('link'), { preventDefault: () => {} });
  expect(track).toHaveBeenCalledWith(
    'Banner - Clicked',
    expect.objectContaining({ bannerTopics: ['mobile-shop'], bannerIndex: 0, link: 'velmora://quiz' }),
  );
  expect(openUrl).toHaveBeenCalledWith('velmora://quiz');
});

it('gives back the room of a long message that has gone', () => {
  const say = (message: string) =>
    store.dispatch(getForegroundData.success({ siteMessages: [{ id: 1, topics: 'mobile-home', message }] }));
  say('A long one');
  renderScreen(<RotatingBanners topics={['mobile-home']} />, { store });
  // Reads the height from the first child of the rendered root, merging its styles first because
  // they may be a nested list.
  const height = () => {
    const [slider] = (screen.toJSON() as ReactTestRendererJSON).children as ReactTestRendererJSON[];
    return StyleSheet.flatten(slider!.props.style).height;
  };
  fireEvent(screen.getByText('A long one'), 'layout', {
    nativeEvent: { layout: { width: 375, height: 140 } },
  });
  expect(height()).toBe(140);
  // No layout event follows for the new text, so the 60 expected below must come from the change
  // of message alone, not from a new measurement.
  act(() => void say('Short'));
  expect(height()).toBe(60);
});
