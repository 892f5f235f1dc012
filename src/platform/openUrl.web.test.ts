import { openUrl } from './openUrl.web';

it('opens the local website in place of the app when the browser refuses a window', async () => {
  const assign = jest.fn();
  Object.assign(window, { open: () => null, location: { assign } });
  await openUrl('https://www.velmora.example/terms');
  expect(assign).toHaveBeenCalledWith('/site/web/www.velmora.example/terms');
});
