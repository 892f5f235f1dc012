import { renderHook } from '@testing-library/react-native';

import type { Recommendations, SelectorItem } from './useItems';
import { useItems } from './useItems';

const shade = (id: number) => ({
  id,
  code: `shade-${id}`,
  imagery: { squareSwatch: { url: `/${id}.png` } },
});
const opened = shade(1);
const onPress = jest.fn<void, [SelectorItem]>();
const itemsOf = (recommendations: Recommendations, isColorKit = true) =>
  renderHook(() => useItems(recommendations, { id: 2 }, opened, onPress, isColorKit)).result.current;
const texts = (items: SelectorItem[]) => items.map(({ text }) => text);

it.each([
  {
    about: 'a color kit in its own order, the opened shade first',
    recommendations: { mostPopular: shade(4), bestMatch: shade(3), customerMatch: shade(2) },
    shown: ['Current Selection', 'Your Choice', 'Best Match', 'Most Popular', 'See More Colors'],
  },
  {
    about: 'the opened shade once',
    recommendations: { bestMatch: shade(1), coloristMatch: null },
    shown: ['Best Match', 'See More Colors'],
  },
  {
    about: 'the ways on without any match',
    recommendations: {},
    shown: ['Current Selection', 'See More Colors'],
  },
  {
    about: 'other products by their keys',
    isColorKit: false,
    recommendations: { Cocoa: shade(2), Clear: shade(3), None: null },
    shown: ['Cocoa', 'Clear'],
  },
])('lists $about', ({ recommendations, isColorKit, shown }) => {
  expect(texts(itemsOf(recommendations, isColorKit).items)).toEqual(shown);
});

it('links the explanations to more colors and to the best match, where there is one', () => {
  const link = (recommendations: Recommendations, reason: string) =>
    itemsOf(recommendations).items.find(({ key }) => key === reason)!.handleWhyCta;
  link({ bestMatch: shade(3) }, 'bestMatch')!();
  link({ bestMatch: shade(3), translatorMatch: shade(2) }, 'translatorMatch')!();
  expect(onPress.mock.calls.map(([{ id }]) => id)).toEqual([-1, 3]);
  expect(link({ translatorMatch: shade(2) }, 'translatorMatch')).toBeUndefined();
});
