import { hasPage, isLoneFee, thumbnailsOf } from './orderRules';

it.each([
  ['', ''],
  ['abcde', 'a b c d e'],
  ['abcdefg', 'a b c d e+2'],
  ['a-cdef', 'a c d e+1'],
])('shows the items "%s", where a dash is hidden, as "%s"', (items, shown) => {
  const thumbnails = thumbnailsOf([...items].map((product) => ({ product, visible: product !== '-' })));
  expect(thumbnails.map(({ product, more }) => (more ? `${product}+${more}` : product)).join(' ')).toBe(
    shown,
  );
});

it.each([
  [['ts_noshow_fee'], true],
  [['ts_noshow_fee', 'gloss-clear'], false],
  [[], false],
])('takes %j for a lone fee: %s', (codes, isFee) =>
  expect(isLoneFee({ items: codes.map((code) => ({ code })) })).toBe(isFee),
);

it.each([
  [{ code: 'gloss-clear', product_type: 'gloss' }, true],
  [{ product_type: 'gloss' }, false],
  [{ code: 'boar-brush', product_type: 'tools' }, false],
  [{ code: 'plenivo_plus', product_type: 'omni_memb' }, false],
  [{ code: 'plenivo_pro_memb' }, false],
])('knows whether %j has a page', (product, isThere) => expect(hasPage(product)).toBe(isThere));
