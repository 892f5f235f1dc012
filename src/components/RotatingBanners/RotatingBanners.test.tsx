import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { getForegroundData } from '@/data/requests/session';
import { configureStore } from '@/data/store/configureStore';
import { analytics } from '@/platform/analytics';
import { openUrl } from '@/platform/openUrl';

import { RotatingBanners } from './RotatingBanners';

jest.mock('@/platform/openUrl');

const { store } = configureStore();
const siteMessages = [
  { id: 1, topics: 'mobile-home', message: 'Home' },
  { id: 2, topics: 'mobile-home,other', message: 'Home too' },
  { id: 3, topics: 'mobile-shop, mobile-home', message: 'Shop' },
  { id: 4, topics: 'mobile-home,json-msg', message: 'no JSON' },
];
const extraSiteMessages = [{ topics: [], message: 'Only for <a href="velmora://quiz">you</a>' }];

beforeAll(() => store.dispatch(getForegroundData.success({ siteMessages })));

it.each([
  { topics: undefined, texts: [] },
  { topics: ['mobile-home'], texts: ['Home', 'Home too'] },
  { topics: ['mobile-home', 'other'], texts: ['Home too'] },
  { topics: ['mobile-shop'], texts: ['Shop'] },
])('shows the messages that carry all of $topics', ({ topics, texts }) => {
  render(
    <Provider store={store}>
      <RotatingBanners topics={topics} />
    </Provider>,
  );
  expect(screen.queryAllByText(/./).map((text) => String(text.props.children))).toEqual(texts);
  expect(screen.queryByTestId('rotating-banners') !== null).toBe(texts.length > 0);
});

it('reports a tap on a link with the place of its banner, and opens it', () => {
  const track = jest.spyOn(analytics, 'track');
  render(
    <Provider store={store}>
      <RotatingBanners topics={['mobile-shop']} extraSiteMessages={extraSiteMessages} />
    </Provider>,
  );
  fireEvent.press(screen.getByRole('link'), { preventDefault: () => {} });
  expect(track).toHaveBeenCalledWith(
    'Banner - Clicked',
    expect.objectContaining({ bannerTopics: ['mobile-shop'], bannerIndex: 0, link: 'velmora://quiz' }),
  );
  expect(openUrl).toHaveBeenCalledWith('velmora://quiz');
});
