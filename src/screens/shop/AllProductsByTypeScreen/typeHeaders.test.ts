/*
 * Checks a fixed title, one made from the type, and "constructor", a name that plain objects
 * inherit and a bare lookup would find.
 */
import { titleOf } from './typeHeaders';

it.each([
  ['sale', 'Seasonal Promotions'],
  ['color_kit', 'color kit'],
  ['constructor', 'constructor'],
])('titles the products of the type %s "%s"', (type, title) => {
  expect(titleOf(type)).toBe(title);
});
