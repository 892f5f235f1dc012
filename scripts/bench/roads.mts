import type { Locator, Page } from '@playwright/test';

import { testIds } from '../../src/components/testIds';
import { screenOf } from '../../tests/world';

import { tab, TABS } from './phone.mjs';

/** A road is the controls that a customer taps, one after another, by what the bench calls them. */
export type Road = (page: Page) => Record<string, Locator>;

const button = (within: Page | Locator, name: string | RegExp) =>
  within.getByRole('button', { name }).filter({ visible: true }).first();

/** Of the customer `new`, from the home tab to the site's form, which takes the order. */
export const toAnOrder: Road = (page) => ({
  'shop tab': tab(page, 'SHOP'),
  'see all': page.getByTestId(testIds.SHOP_SCREEN.onSeeAllButton).first(),
  product: button(screenOf(page, 'AllProductsCategoryScreen'), 'Espresso Brown'),
  'buy now': button(page, /^BUY NOW/),
  'one time order': page.getByText('One Time Order'),
  'add to bag': button(page.getByTestId('PurchasePanelScreen'), 'ADD TO BAG'),
  'first no thanks': button(page.getByTestId('featured'), 'No thanks'),
  'second no thanks': button(page.getByTestId('products'), 'No thanks'),
  checkout: page.getByTestId('confirm-checkout-button'),
  'credit card': button(page, 'CREDIT CARD'),
});

/** Of the customer `new`, from the home tab to the confirmation. */
export const toABooking: Road = (page) => {
  const flow = screenOf(page, 'BookingFlow');
  return {
    'visit us tab': tab(page, 'VISIT US'),
    book: button(screenOf(page, 'VISIT_US_SCREEN'), /^book/i),
    region: button(flow, 'New York'),
    salon: button(flow.getByRole('group', { name: 'Union Square' }), 'Select'),
    service: button(flow, 'All Over Color |'),
    'add-on': flow.getByRole('checkbox', { name: 'Blowout' }),
    'on to the dates': button(flow, /^CONTINUE$/),
    'next week': button(flow, 'Next week'),
    day: flow.getByRole('radio').filter({ hasText: /^Wed/ }),
    time: flow.getByRole('radio', { name: /^\d+:\d\d [ap]m$/ }).first(),
    'on to the review': button(flow, /^CONTINUE \w{3}, /),
    confirm: button(flow, 'Confirm Booking'),
  };
};

/** Through all tabs, a product, the bag and the first steps of a booking. It can be walked again at once. */
export const aRound: Road = (page) => ({
  ...Object.fromEntries(Object.keys(TABS).map((name) => [name, tab(page, name)])),
  shop: tab(page, 'SHOP'),
  product: button(screenOf(page, 'ShopScreen'), 'Espresso Brown'),
  bag: button(page, 'Shopping bag'),
  'out of the bag': button(screenOf(page, 'ShoppingBagScreen'), 'Goes back'),
  'out of the product': button(page, /^(go )?back/i),
  'visit us': tab(page, 'VISIT US'),
  book: button(screenOf(page, 'VISIT_US_SCREEN'), /^book/i),
  region: button(screenOf(page, 'BookingFlow'), 'New York'),
  close: button(page, /^Close$/),
});
