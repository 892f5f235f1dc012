import { expect, fillInSignIn, test } from '../world';

test.use({ isNewInstallation: true });

test('npm start leads from the slides over sign-in to a product, with a quiet console', async ({ page }) => {
  const complaints: string[] = [];
  page.on('pageerror', (error) => complaints.push(error.message));
  page.on('console', (message) => {
    if (['error', 'warning'].includes(message.type())) complaints.push(message.text());
  });

  await page.goto('/');
  expect(complaints).toEqual([]);
  await expect(page.getByText('YOUR. BEST. HAIR COLOR. EVER.')).toBeVisible();
  await page.getByRole('button', { name: 'Sign in' }).click();
  await fillInSignIn(page);
  await page.getByRole('tab', { name: 'SHOP' }).click();
  await page.getByText('Chestnut Brown').filter({ visible: true }).first().click();
  await expect(page.getByText('See More Colors')).toBeVisible();

  expect(complaints).toEqual([]);
});
