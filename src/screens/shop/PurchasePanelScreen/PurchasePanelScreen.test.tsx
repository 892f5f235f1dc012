/*
 * Tests the purchase panel as a customer uses it, against a local store and a world that records
 * the calls made to it. `openPanel` loads the data and renders the screen, the tests press cards
 * and buttons by their texts, and `sent` tells which purchases went out. Navigation is mocked, so
 * the tests play the part of the screens that the panel leads to by calling the callbacks passed
 * to `go`.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { SubscriptionService } from '@/data/api/services';
import { getProduct, setProductQty } from '@/data/requests/product';
import { logout } from '@/data/requests/session';
import { getSubscriptions } from '@/data/requests/subscription';
import { go } from '@/navigation/go';
import { AUTHENTICATION_SCREEN, CHANGE_FREQUENCY_SCREEN, PAYMENT_METHODS_SCREEN } from '@/navigation/routes';

import { storeOf } from '../../../../tests/localStore';
import { renderScreen } from '../../../../tests/renderScreen';

import { PurchasePanelScreen } from './PurchasePanelScreen';

// The panel is rendered outside a navigator, so focus, current route and navigation have to come
// from mocks. `go` leads nowhere and only keeps its arguments, which the tests read from its last
// call.
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ isFocused: () => true }),
}));
jest.mock('@/navigation/go', () => ({ go: jest.fn(), goInstead: jest.fn(), goBack: jest.fn() }));
jest.mock('@/navigation/navigationRef', () => ({
  navigationRef: { getCurrentRoute: () => ({ name: 'PurchasePanelScreen' }) },
}));
jest.mock('@/navigation/useSetNavigationOptions', () => ({ useSetNavigationOptions: jest.fn() }));

interface Purchase {
  customer: string;
  code: string;
  /**
   * May be left out: the rows for the subscriber don't pass it and still expect 10060 to be sent.
   * The regular customer's row names 12602.
   */
  subscriptionId?: number;
  isBuyNow?: boolean;
  qty?: number;
}

/**
 * Each request is awaited before rendering, so the first render already finds the product, its
 * quantity and the subscriptions. The navigation prop can be empty because the screen reads only
 * its route.
 */
async function openPanel({ customer, code, isBuyNow = true, qty = 1, subscriptionId }: Purchase) {
  const { store, world } = await storeOf(customer);
  await store.dispatch(getProduct({ code }));
  store.dispatch(setProductQty({ code, qty }));
  await store.dispatch(getSubscriptions());
  const route = { key: '', name: 'PurchasePanelScreen', params: { code, isBuyNow, subscriptionId } } as const;
  renderScreen(<PurchasePanelScreen route={route} navigation={{} as never} />, {
    store,
  });
  // Filters anew at each call, as the list of calls grows during a test. Reads such as
  // `getProduct` are left out, so an empty result means that no purchase or change was sent.
  const sent = () =>
    world.calls
      .filter(({ path }) => ['/addToCart', '/updateSubscription'].includes(path))
      .map(({ body }) => body);
  return { store, world, sent };
}

const choose = (title: string) => fireEvent.press(screen.getByText(title));
/**
 * While a request runs the button shows the loading text instead, so the return of its title marks
 * the end.
 */
const addToBag = async () => {
  fireEvent.press(screen.getByText('ADD TO BAG'));
  await waitFor(() => screen.getByText('ADD TO BAG'));
};

// Buying three sends 3 although 2 was set before. Shipping with every order sends the whole list
// of products, not just the new one: two of 130 are appended as an entry of their own, while two
// of 131 join the one that is there and make 3.
it.each([
  {
    purchase: { customer: 'new', code: 'chestnut-brown-5n', qty: 2 },
    option: 'One Time Order',
    sends: { productId: 105, subscription: 0, qty: 2, addExtraTube: false },
  },
  {
    purchase: { customer: 'new', code: 'chestnut-brown-5n' },
    option: 'Auto-Delivery',
    sends: { productId: 105, subscription: 6, qty: 1, addExtraTube: false },
  },
  {
    purchase: { customer: 'plus', code: 'chestnut-brown-5n', qty: 2 },
    option: 'Buy 3, Save $18',
    sends: { productId: 105, subscription: 0, qty: 3, addExtraTube: false },
  },
  {
    purchase: { customer: 'subscriber', code: 'gloss-clear', isBuyNow: false },
    option: 'Ship with next order',
    sends: { productId: 130, subscription: 0, qty: 1, subscriptionId: 10060 },
  },
  {
    purchase: { customer: 'subscriber', code: 'gloss-clear', isBuyNow: false, qty: 2 },
    option: 'Ship with every order',
    sends: {
      subscriptionId: 10060,
      changes: {
        products: [
          { product_id: 105, qty: 1 },
          { product_id: 131, qty: 1 },
          { product_id: 130, qty: 2 },
        ],
      },
    },
  },
  {
    purchase: { customer: 'subscriber', code: 'gloss-caramel', isBuyNow: false, qty: 2 },
    option: 'Ship with every order',
    sends: {
      subscriptionId: 10060,
      changes: {
        products: [
          { product_id: 105, qty: 1 },
          { product_id: 131, qty: 3 },
        ],
      },
    },
  },
  {
    purchase: { customer: 'regular', code: 'gloss-clear', isBuyNow: false, subscriptionId: 12602 },
    option: 'Ship with every order',
    sends: {
      subscriptionId: 12602,
      changes: {
        products: [
          { product_id: 141, qty: 1 },
          { product_id: 130, qty: 1 },
        ],
      },
    },
  },
])('sends what "$option" stands for', async ({ purchase, option, sends }) => {
  const { sent } = await openPanel(purchase);
  // Nothing is selected yet, so this press must do nothing. The exact comparison with a single
  // body below would fail if it sent something.
  fireEvent.press(screen.getByText('ADD TO BAG'));
  choose(option);
  await addToBag();
  expect(sent()).toEqual([sends]);
});

// A kit costs 39.99, or 33.99 with a subscription. Two make 79.98 and 67.98. Three make 119.97,
// and 18 less is 101.97, although the quantity is 2.
it('prices three kits by the kit, whatever quantity was chosen', async () => {
  await openPanel({ customer: 'plus', code: 'chestnut-brown-5n', qty: 2 });
  for (const price of ['$79.98', '$67.98', '$101.97', '$119.97']) screen.getByText(price);
});

it('leads a customer to sign-up whose session ended in the meantime', async () => {
  const { store, sent } = await openPanel({ customer: 'new', code: 'chestnut-brown-5n' });
  // Chosen before the logout, because the button stays disabled without a selected card.
  choose('One Time Order');
  await act(() => store.dispatch(logout()));
  await act(() => store.dispatch(getProduct({ code: 'chestnut-brown-5n' })));
  fireEvent.press(screen.getByText('ADD TO BAG'));
  expect(jest.mocked(go)).toHaveBeenLastCalledWith(AUTHENTICATION_SCREEN, { isSignUpSelected: true });
  expect(sent()).toEqual([]);
});

it('marks the card whose frequency was changed, and buys at that frequency', async () => {
  const { sent } = await openPanel({ customer: 'new', code: 'chestnut-brown-5n' });
  choose('One Time Order');
  choose('CHANGE FREQUENCY');
  // Takes the callback that the frequency screen would get, so that the test can answer in its
  // place.
  const [route, { frequencies, onFrequencySelected }] = jest.mocked(go).mock.lastCall as any;
  expect([route, frequencies]).toEqual([CHANGE_FREQUENCY_SCREEN, ['4', '5', '6', '7', '8', '10', '12']]);
  act(() => onFrequencySelected('8'));

  // The one-time card was selected before; a new frequency moves the choice to the card that uses
  // it. `getByRole` also fails if more than one radio is checked.
  expect(screen.getByRole('radio', { checked: true }).props.accessibilityLabel).toMatch('Auto-Delivery');
  screen.getByText(/Every 8 weeks/);
  await addToBag();
  expect(sent()).toMatchObject([{ subscription: '8' }]);
});

// The first attempt must open the modal and send nothing. After the change the payment method goes
// out first, then the products.
it('changes what is paid by Apple Pay only after another method was chosen', async () => {
  const { store, sent } = await openPanel({
    customer: 'applepay',
    code: 'gloss-clear',
    isBuyNow: false,
    qty: 2,
  });
  choose('Ship with every order');
  await addToBag();
  screen.getByText('WANT TO UPDATE YOUR SUBSCRIPTION?');
  expect(sent()).toEqual([]);

  choose('ADD NEW PAYMENT METHOD');
  const [route, { selectedPaymentId, onPaymentProfileSelected }] = jest.mocked(go).mock.lastCall as any;
  expect([route, selectedPaymentId]).toEqual([PAYMENT_METHODS_SCREEN, 10070]);
  act(() => onPaymentProfileSelected({ paymentProfileId: 10071 }));
  const paidBy = () =>
    store.getState().product.products['gloss-clear']!.subscriptionPaymentProfile!.paymentProfileId;
  // The next press has to wait until the store holds the new method, or the panel would still find
  // the old one. The timeout is longer than the library's default of one second.
  await waitFor(() => expect(paidBy()).toBe(10071), { timeout: 4000 });
  await addToBag();
  // An empty object matches whatever entry stands there, but the list must have exactly three.
  expect(sent()).toMatchObject([
    { changes: { payment_id: 10071 } },
    { changes: { products: [{}, {}, { product_id: 130, qty: 2 }] } },
  ]);
});

// The direct update goes past the store, whose copy still has one piece of 105. The panel must
// read the subscription again before it adds to the list, or the 3 would be lost.
it('adds to what every shipment holds by now, and sends nothing while that can’t be read', async () => {
  const { sent, world } = await openPanel({ customer: 'subscriber', code: 'gloss-clear', isBuyNow: false });
  const changes = { products: [{ product_id: 105, qty: 3 }] };
  await SubscriptionService.updateSubscription({ subscriptionId: 10060, changes });
  // Fails the next read once; the second attempt gets through.
  world.interferences.push({ path: '/getSubscriptionById', query: [], timesLeft: 1, status: 500 });
  choose('Ship with every order');
  await addToBag();
  // This one call is the test's own update, not one by the panel.
  expect(sent()).toHaveLength(1);

  await addToBag();
  await waitFor(() => expect(sent()).toHaveLength(2));
  // Two entries, as the update above sent a list with 105 alone and 131 is gone.
  expect(sent()[1]).toMatchObject({ changes: { products: [{ qty: 3 }, { product_id: 130, qty: 1 }] } });
});
