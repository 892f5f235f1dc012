import { expect, openAs, test } from './world';

test.use({ permissions: ['notifications'] });

test('the bag in the header counts its items and reports where it was pressed', async ({ page, world }) => {
  await world.next({ path: '/getCartItemsCount', body: { count: 3 }, times: 9 });
  await openAs(page);
  await page.getByTestId('shop-tab-button').click();
  const bag = page.getByRole('button', { name: 'Shopping bag' }).filter({ visible: true });
  await expect(bag).toHaveText('3');
  await bag.click();

  const bagEvents = async () =>
    (await world.calls('/events'))
      .map(({ body }) => body as { name?: string })
      .filter(({ name }) => name?.includes('bag'));
  await expect
    .poll(bagEvents)
    .toMatchObject([
      { name: 'Shop screen header - shopping bag clicked' },
      { name: 'Shopping bag header clicked', properties: { currentScreen: 'ShopScreen' } },
    ]);
});
