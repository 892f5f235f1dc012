import { hairColour } from '../../art/shades';
import { productsOfType } from '../products/catalogue';

export const shades = [...productsOfType('color_kit'), ...productsOfType('glintly')];

export const guidOf = ({ id }: { id: number }) => `shade-${id}`;

/** The product list of the browser's try-on: the colour that each effect gives the hair. */
export const effects = shades.map((shade) => ({ guid: guidOf(shade), color: hairColour(shade.code) }));
