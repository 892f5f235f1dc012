/*
 * Answers the calls of the hair colour try-on. One turns a product code into its shade, the other
 * shades of its type and, for colour kits, groups by hair family. The other maps shade codes to
 * effect guids, made by the same function as those in the browser's product list.
 */
import type { ProductDetails } from '@/data/records/shop';

import { product, productsOfType, productWithCode } from '../products/catalogue';
import type { AnswersOf } from '../server/answer';
import { ApiError } from '../server/answer';

import { guidOf, shades } from './effects';

const USUAL_SHADE = 'linen-blonde-9n';
/** The home tab names that shade by its formula. */
const USUAL_FORMULA = '9NGV';
/** A shade that the camera can't show. */
const WITHOUT_EFFECT = 'rosewood-5r';

/**
 * Tested against product codes, not names, so 'linen-blonde-9n' falls under Blondes. A code that
 * fits no pattern is still among the products but under no tag.
 */
const FAMILIES = { Brunettes: /brown/, Blondes: /blonde/, Reds: /rosewood|copper/, Black: /black/ };

const asShade = ({ id, code, name }: ProductDetails) => ({
  id,
  code,
  name,
  backieImageUrl: `/site/pictures/compare/${code}.svg`,
  thumbImageUrl: `/site/pictures/swatch/${code}.svg`,
});

export const tryOnAnswers: AnswersOf<'tryOn'> = {
  '/getTryHairColorData': ({ sent: { originalProductCode: code } }) => {
    const original = !code || code === USUAL_FORMULA ? product(USUAL_SHADE) : productWithCode(code);
    // Compares object identity, so this needs the very objects that the catalogue lists. It also
    // turns away products that exist but are no shades.
    if (!original || !shades.includes(original))
      throw new ApiError(404, 'NOT_FOUND', 'There is no such shade');
    const products = productsOfType(original.product_type).map(asShade);
    const colorTags = Object.entries(FAMILIES).map(([name, codes]) => ({
      id: name.toLowerCase(),
      name,
      products: products.filter((shade) => codes.test(shade.code)),
    }));
    return {
      originalProduct: asShade(original),
      products,
      colorTags: original.product_type === 'color_kit' ? colorTags : [],
    };
  },
  '/getPerfectcorpProductMap': () =>
    Object.fromEntries(
      shades
        .filter(({ code }) => code !== WITHOUT_EFFECT)
        .map((shade) => [
          shade.code,
          { guid: guidOf(shade), productGuid: shade.product_type, name: shade.name },
        ]),
    ),
};
