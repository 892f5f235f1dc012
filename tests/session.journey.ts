import { expect, signIn, test } from './world';

test('signs in, survives a reload and signs out', async ({ page }) => {
  await signIn(page);
  await page.getByRole('tab', { name: 'PROFILE' }).click();
  await expect(page.getByText('Hello Paula')).toBeVisible();
  await page.reload();
  await expect(page.getByText('Hello Paula')).toBeVisible();
  await page.getByRole('button', { name: 'LOG OUT' }).click();
  await expect(page.getByRole('button', { name: 'SIGN IN' })).toBeVisible();
});
