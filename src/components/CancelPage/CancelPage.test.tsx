import type { WebViewProps } from '@/platform/webView/types';

import { renderScreen } from '../../../tests/renderScreen';

import { CancelPage } from './CancelPage';

const mockPage = jest.fn((_: Partial<WebViewProps>) => null);
jest.mock('@/components/VqWebView/VqWebView', () => ({ VqWebView: (props: object) => mockPage(props) }));

it.each([
  ['/done', false, 1],
  ['/done?utm_source=mail&utm_medium=app', false, 1],
  ['/done', true, 0],
  ['/done/', false, 0],
  ['/done?step=2', false, 0],
])('takes %s, loading: %s, for its end %i times', (path, loading, times) => {
  const onDone = jest.fn();
  renderScreen(<CancelPage path="/cancel" donePaths={['/done']} onDone={onDone} />);
  const report = () =>
    mockPage.mock.lastCall![0].onNavigationStateChange?.({
      url: `https://www.velmora.example${path}`,
      loading,
      title: '',
    });
  report();
  report();
  expect(onDone).toHaveBeenCalledTimes(times);
});
