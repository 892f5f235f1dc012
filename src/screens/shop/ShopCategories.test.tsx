/*
 * Proves that the press handler given to the children keeps its identity across redraws and still
 * reaches the newest navigation handler.
 */
import { act } from '@testing-library/react-native';

import { getCategories } from '@/data/requests/shop';
import { useNavigateShop } from '@/navigation/useNavigateShop';

import { storeOf } from '../../../tests/localStore';
import { renderScreen } from '../../../tests/renderScreen';

import { ShopCategories } from './ShopCategories';

jest.mock('@/navigation/useNavigateShop', () => ({ useNavigateShop: jest.fn() }));

it('does not have the cards drawn again for each step of its own', async () => {
  const { store } = await storeOf('new');
  const press = jest.fn();
  // Each step installs a different handler, and the number it passes on tells which one answered.
  const draw = (step: number) =>
    jest.mocked(useNavigateShop).mockReturnValue({
      handleOnItemPress: (code?: string) => press(step, code),
    } as ReturnType<typeof useNavigateShop>);
  const openers: ((code: string) => void)[] = [];
  draw(1);
  await store.dispatch(getCategories());
  const shop = <ShopCategories>{(_, openItem) => void openers.push(openItem)}</ShopCategories>;
  renderScreen(shop, { store });
  draw(2);
  await act(() => store.dispatch(getCategories()));
  // Without a second draw, the single identity checked next would prove nothing.
  expect(openers.length).toBeGreaterThan(1);
  expect(new Set(openers).size).toBe(1);
  openers[0]!('kit');
  // The opener from the first draw must call the handler of step 2.
  expect(press).toHaveBeenCalledWith(2, 'kit');
});
