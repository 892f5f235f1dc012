/*
 * Checks the order and the contents of the swatch rows on one mixed list.
 */
import { swatchGroupsOf } from './swatchGroups';

it('orders rows by first mention, with numbers first and the swatches without a group last', () => {
  // The index serves as the value, so "Red:0,4" means the first and fifth answers. The group
  // "constructor" is also a name that ordinary objects inherit, and it must still get a row of its
  // own.
  const answers = ['Red', undefined, '10', 'constructor', 'Red', '2'].map((group, value) => ({
    group,
    value,
    text: '',
  }));
  const rows = swatchGroupsOf(answers).map(
    ([title, members]) => `${title}:${members.map(({ value }) => value)}`,
  );
  expect(rows).toEqual(['2:5', '10:2', 'Red:0,4', 'constructor:3', ':1']);
});
