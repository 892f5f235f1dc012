/*
 * Presses the one banner and counts the error toasts that follow, with only the opener mocked by
 * name. The third case expects a toast although the mock would report success, so the refusal must
 * come before that opener's answer counts.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { ToastContext } from '@/components/Toast';
import { openUrl } from '@/platform/openUrl';

import { ShopScreenDYBanners } from './ShopScreenDYBanners';

jest.mock('@/platform/openUrl');

it.each([
  { deepLink: 'velmora://quiz', isOpened: true, toasts: 0 },
  { deepLink: 'velmora://quiz', isOpened: false, toasts: 1 },
  { deepLink: 'javascript:alert(1)', isOpened: true, toasts: 1 },
])('$deepLink gives $toasts errors where links open: $isOpened', async ({ deepLink, isOpened, toasts }) => {
  jest.mocked(openUrl).mockResolvedValue(isOpened);
  const showToast = jest.fn();
  render(
    <ToastContext value={{ showToast, hideToast() {} }}>
      <ShopScreenDYBanners banners={[{ imageUrl: '/a.png', deepLink }]} />
    </ToastContext>,
  );
  // The press handler awaits the opener, so the async act lets its promise settle before the
  // toasts are counted.
  await act(async () => fireEvent.press(screen.getByRole('link', { name: 'Offer' })));
  expect(showToast).toHaveBeenCalledTimes(toasts);
});
