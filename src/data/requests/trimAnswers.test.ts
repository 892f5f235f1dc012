/*
 * Checks which fields survive the trimming of large answers, and the names and fallbacks they get.
 * The samples carry extra fields, such as warehouse or internal, that have to disappear.
 */
import { filterProductData, filterProductsByType, filterTotalsData, parseVariations } from './trimAnswers';

it('keeps of a product page what the page shows', () => {
  const pictures = { pdpCarouselLarge: [{ url: 'large' }], squareSwatch: { url: 'swatch' } };
  const answer = {
    product: { id: 1, code: 'kit', warehouse: 'b', imagery: { ...pictures, small: { url: 'small' } } },
    recommendations: [{ name: 'gloss' }],
    subscriptionItems: [{ qty: 2, product: { name: 'kit', price: 25 } }],
    isFavourite: true,
  };
  // Listed fields that the answer lacks come out as undefined, which toEqual takes for absent. A
  // stricter matcher would want them all named here.
  expect(filterProductData(answer)).toEqual({
    product: { id: 1, code: 'kit', imagery: pictures },
    recommendations: [{ name: 'gloss' }],
    subscriptionItems: [{ qty: 2, product: { name: 'kit' } }],
    isFavourite: true,
  });
  expect(filterProductData({ product: { name: 'kit' } })).toEqual({ product: { name: 'kit', imagery: {} } });
});

it('names the type of listed products', () => {
  const [typed, untyped] = filterProductsByType([
    { name: 'a', type: 'gloss', product_type: 'kit', price: 2 },
    { name: 'b', product_type: 'kit' },
  ]);
  // Its own type wins over product_type, which is dropped along with the price.
  expect(typed).toEqual({ name: 'a', type: 'gloss' });
  expect(untyped).toMatchObject({ type: 'kit' });
});

it('gives variations a text, a picture and a key unless they have their own', () => {
  // The null swatch makes the choice fall to the selector picture, ahead of the small one.
  const imagery = { squareSwatch: null, pdpSelector: { url: 'selector' }, small: { url: 'small' } };
  // Amber has no key and gets its index 0, while Onyx keeps its own instead of 1.
  expect(
    parseVariations([
      { name: 'Amber', imagery },
      { name: 'Onyx', key: 'own' },
    ]),
  ).toEqual([
    { name: 'Amber', imagery, text: 'Amber', image: 'selector', key: 0 },
    { name: 'Onyx', text: 'Onyx', image: undefined, key: 'own' },
  ]);
});

it('renames the totals of a visit', () => {
  expect(filterTotalsData({ taxTotal: 1, subTotal: 20, tips: 4, total: 25, internal: 'x' })).toEqual({
    tax: 1,
    subtotal: 20,
    tip: 4,
    total: 25,
  });
});
