import type { ElementType } from 'react';

import { ShopItem } from '@/components/ShopItem';
import { Toast } from '@/components/Toast/Toast';

import { checkProperties } from './checkProperties';

/** Has the name of a component with a shape, and nothing else of it. */
const Slide = () => null;

it.each<[ElementType, object, string?]>([
  [Toast, { body: { message: 'Saved', expandibleMsg: 'More', extra: 1 } }, undefined],
  [Toast, {}, undefined],
  [Toast, { body: { message: 'Saved' } }, 'Toast: body.expandibleMsg'],
  [ShopItem, { item: 5 }, 'ShopItem: item'],
  [Slide, { image: 5 }, undefined],
])('%p with %j is warned of: %s', (component, properties, fault) => {
  const warn = jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  checkProperties(component, properties);
  checkProperties(component, properties);
  expect(warn.mock.calls).toEqual(fault ? [[expect.stringContaining(`${fault}: `)]] : []);
  warn.mockRestore();
});
