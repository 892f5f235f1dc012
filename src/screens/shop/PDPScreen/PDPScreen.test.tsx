/*
 * Mounts PDPScreen in a real stack navigator over a local store, and checks product pages that lie
 * on top of each other: each keeps its own product, and only the upper one leads on to the
 * cross-sell screen. openPages builds the stack and waits until every page shows a name, which
 * names reads back for the comparisons.
 */
import 'react-native-gesture-handler/jestSetup';
import { NavigationContainer, StackActions } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { resetProductSelection } from '@/data/requests/product';
import { go } from '@/navigation/go';
import { navigationRef } from '@/navigation/navigationRef';
import { CROSS_SELL_SCREEN, PDP_SCREEN } from '@/navigation/routes';

import { storeOf } from '../../../../tests/localStore';
import { renderScreen } from '../../../../tests/renderScreen';

import { PDPScreen } from './PDPScreen';

// With go mocked no screen really opens, so the page stays mounted after a purchase and the calls
// can be compared.
jest.mock('@/navigation/go', () => ({ go: jest.fn(), goBack: jest.fn() }));
jest.mock('@/platform/RemoteSvg', () => ({ RemoteSvg: () => null }));
jest.mock('@/platform/location', () => ({ getCurrentPosition: async () => null }));

const { Navigator, Screen } = createStackNavigator<Record<string, any>>();
const BRUSH = { code: 'detangling-brush' };

// openPages switches to fake timers, so the real ones are put back after each test.
afterEach(() => jest.useRealTimers());

async function openPages(...products: object[]) {
  const { store, world } = await storeOf('new');
  // Timers then fire only while the test waits, and none outlives it.
  jest.useFakeTimers();
  renderScreen(
    <NavigationContainer ref={navigationRef}>
      <Navigator>
        <Screen name={PDP_SCREEN} component={PDPScreen} initialParams={products[0]} />
      </Navigator>
    </NavigationContainer>,
    { store },
  );
  // The first product came in as the initial route; the others are pushed in order, so the last
  // one ends up on top.
  for (const product of products.slice(1)) {
    act(() => navigationRef.dispatch(StackActions.push(PDP_SCREEN, product)));
  }
  await waitFor(() => expect(names()).toHaveLength(products.length));
  return { store, world };
}
/**
 * Pages underneath may count as hidden, and the query would skip them without this option.
 */
const names = () =>
  screen.getAllByTestId('product-name', { includeHiddenElements: true }).map(({ props }) => props.children);

it('lets each of several pages load and show its own product', async () => {
  // The brush is opened twice with another product in between, so that two pages share one code.
  const { store } = await openPages(BRUSH, { code: 'color-cape' }, BRUSH);
  expect(names()).toEqual(['Detangling Brush', 'Color Cape', 'Detangling Brush']);
  // Leaving the upper one forgets the choice that both share.
  await act(() => store.dispatch(resetProductSelection(BRUSH.code)));
  expect(names()).toEqual(['Detangling Brush', 'Color Cape', 'Detangling Brush']);
});

it('leads on from the upper page alone, as soon as the add runs', async () => {
  const { world } = await openPages({ code: 'color-cape' }, BRUSH);
  const buyNow = screen.getByRole('button', { name: 'BUY NOW - $14.00' });
  // Two presses with no wait between them must lead to one navigation and one request.
  fireEvent.press(buyNow);
  fireEvent.press(buyNow);
  // Compared before anything is awaited, so go must have been called without waiting for the
  // answer to the add.
  expect(jest.mocked(go).mock.calls).toEqual([
    [CROSS_SELL_SCREEN, { productId: 170, productName: 'Detangling Brush' }],
  ]);
  await screen.findByRole('button', { name: 'BUY NOW - $14.00' });
  expect(world.calls.filter(({ path }) => path === '/addToCart')).toHaveLength(1);
});
