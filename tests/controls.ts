import type { Locator, Page } from '@playwright/test';

/** A button in sight whose name holds this. */
export const button = (within: Page | Locator, name: string | RegExp) =>
  within.getByRole('button', { name }).filter({ visible: true });

export const toast = (page: Page) => page.getByTestId('toast-message');
