import type { Page } from '@playwright/test';

import { screenOf } from './world';

/** A device that tells its position, which the bag sends along for pick-up. */
export const IN_THE_CITY = {
  permissions: ['notifications', 'geolocation'],
  geolocation: { latitude: 40.7484, longitude: -73.9857 },
};

export const line = (page: Page, code: string) => screenOf(page, 'ShoppingBagScreen').getByTestId(code);

/** A row of the sums that are in sight. */
export const amount = (page: Page, title: string) =>
  page.getByRole('group', { name: new RegExp(`^Line ${title} - `) });
