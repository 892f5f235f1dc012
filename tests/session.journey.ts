import { expect, test } from '@playwright/test';

test('signs in, survives a reload and signs out', async ({ page }) => {
  await page.goto('/');
  await page.getByLabel('Email').fill('plus@velmora.example');
  await page.getByLabel('Password').fill('hair-color-1');
  await page.getByRole('button', { name: 'LOG IN' }).click();
  await expect(page.getByText('Hello Paula')).toBeVisible();
  await page.reload();
  await expect(page.getByText('Hello Paula')).toBeVisible();
  await page.getByRole('button', { name: 'LOG OUT' }).click();
  await expect(page.getByLabel('Email')).toBeVisible();
});
