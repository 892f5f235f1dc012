import { catalogue } from '../products/catalogue';

/** Lists that links open beside the product types: the types or codes of what they hold. */
const lists = new Map([
  ['accessory', ['tools']],
  ['boosts', ['vantrix']],
  ['dalquin_set', ['color-and-gloss-set']],
  ['holiday_gift', ['set', 'giftcard', 'color-cape']],
  ['mens_hair_color', ['onyx-black-1n', 'espresso-brown-3n']],
  ['root_touch_up', ['norvessa']],
  ['root_touch_up_set', ['root-rescue-duo']],
  ['sale', ['sheerflare', 'hair_masks']],
  ['sheerflare_toner', ['gloss']],
  ['styling', ['vantrix', 'tools']],
]);

/** The products of a type, or of a list that goes by a name of its own. Links write hyphens for underscores. */
export function productsListedAs(name: string) {
  const key = name.replaceAll('-', '_');
  const held = lists.get(key) ?? [key];
  return catalogue.filter(({ code, product_type }) => held.includes(code) || held.includes(product_type));
}
