/*
 * Draws four slides of 375 × 390 as SVG text, each passed through slide(), which moves its content
 * down by 12. Figures, swatches, products and a salon front are placed in arches or circles that
 * clip them. The clip of an arch starts at y 0, not at the curve, so a head can rise above the
 * frame while the sides and the bottom still cut the figure. An arch also uses its id with an "a"
 * added for its gradient, so no other id in the slide may take that name. Pieces are painted in
 * order: in the fourth slide the carton comes after the products and hides their lower parts.
 */
import { inset, linear, mix, picture } from './drawing';
import { lettering } from './lettering';
import { salonFront } from './places';
import type { Look } from './portrait';
import { figure } from './portrait';
import { productAlone } from './products';
import { hairColour } from './shades';
import { swatch } from './swatch';

/** A window with a round top, from whose frame a head may lean out. */
const arch = (
  id: string,
  x: number,
  y: number,
  width: number,
  height: number,
  colour: string,
  content: string,
) => `
  ${linear(`${id}a`, [x, y], [x + width, y + height], [0, mix(colour, '#ffffff', 0.45)], [1, colour])}
  <path d="M${x} ${y + height}V${y + width / 2}A${width / 2} ${width / 2} 0 0 1 ${x + width} ${y + width / 2}V${y + height}Z" fill="url(#${id}a)"/>
  <clipPath id="${id}"><path d="M${x} 0H${x + width}V${y + height}H${x}Z"/></clipPath>
  <g clip-path="url(#${id})">${content}</g>`;

/**
 * Sets fine to 2 after spreading the look, and the type leaves fine out, so a caller cannot choose
 * another value. Unlike fine, the other required parts of the look have no defaults here and must
 * be passed.
 */
const person = (look: Omit<Look, 'fine'>, x: number, y: number, width: number) =>
  inset(picture(400, 500, figure({ ...look, fine: 2 })), x, y, width);

/**
 * Puts a square swatch of twice the radius behind a round clip, over a white disc that is 3.5
 * larger and forms the rim. For the dot at 60, 246 with radius 23, the swatch starts at 37, 223
 * and is 46 wide. Give each dot in a slide its own id, or it may be clipped by another's circle.
 */
const dot = (id: string, shade: string, x: number, y: number, radius: number) => `
  <clipPath id="${id}"><circle cx="${x}" cy="${y}" r="${radius}"/></clipPath>
  <circle cx="${x}" cy="${y}" r="${radius + 3.5}" fill="#fff"/>
  <g clip-path="url(#${id})">${inset(swatch(shade), x - radius, y - radius, radius * 2)}</g>`;

/** On tall phones the top 31 points lie behind the header. */
const slide = (content: string) => picture(375, 390, `<g transform="translate(0 12)">${content}</g>`);

/** Her best colour ever, and the shades to choose from. */
const first = () =>
  slide(
    `${arch('frame', 48, 34, 279, 340, '#e3bfca', person({ skin: '#f3cdb4', hair: hairColour('6RC'), style: 'long', dress: '#53284f', seed: 6 }, 48, 14, 288))}
    ${dot('one', '3N', 60, 246, 23)}${dot('two', '5R', 47, 298, 19)}${dot('three', '8G', 91, 325, 26)}`,
  );

/** Three women, three colours. */
const second = () =>
  slide(
    `<g transform="translate(18 32) scale(.904)">
    ${arch('left', 4, 84, 114, 270, '#d9c3d8', person({ skin: '#a9714e', hair: hairColour('2N'), style: 'curls', dress: '#d3a04c', seed: 5 }, -36, 118, 190))}
    ${arch('right', 257, 84, 114, 270, '#e8d3b8', person({ skin: '#f3d3be', hair: hairColour('9N'), style: 'bob', dress: '#8c3b56', seed: 4 }, 214, 118, 190))}
    ${arch('middle', 124, 36, 127, 342, '#e7b9bd', person({ skin: '#e5b592', hair: hairColour('4RV'), style: 'long', dress: '#f4ece4', seed: 9 }, 78, 86, 234))}
    </g>`,
  );

/** A salon, and who has just been there. */
const third = () =>
  slide(
    `<clipPath id="front"><path d="M24 352V180A163 150 0 0 1 351 180V352Z"/></clipPath>
    <g clip-path="url(#front)">${inset(salonFront('Velmora 12'), -44, 30, 483)}</g>
    <clipPath id="round"><path d="M0 0H375V283H366A82 82 0 0 1 202 283H0Z"/></clipPath>
    <circle cx="284" cy="283" r="88" fill="#fff"/><circle cx="284" cy="283" r="82" fill="#e3bfca"/>
    <g clip-path="url(#round)">${person({ skin: '#f0c9b0', hair: hairColour('7C'), style: 'bob', dress: '#53284f', seed: 3 }, 184, 176, 190)}</g>`,
  );

/** Colour that comes in the post. */
const fourth = () =>
  slide(
    `${arch('door', 48, 24, 279, 346, '#dccbe0', '')}
    ${inset(productAlone('haircare', 'shampoo-red'), 190, 78, 170)}
    ${inset(productAlone('color_kit', '6RC'), 44, 42, 220)}
    ${inset(productAlone('color_kit', '5NN'), 122, 70, 190)}
    ${linear('carton', [70, 220], [300, 350], [0, '#d9ab7c'], [1, '#bd8656'])}
    ${linear('flap', [60, 210], [60, 246], [0, '#e9c49b'], [1, '#cf9d6c'])}
    <path d="M70 222H305V350H70Z" fill="url(#carton)"/>
    <path d="M70 222 44 246 166 250 188 222Z" fill="url(#flap)"/><path d="M305 222 331 246 210 250 188 222Z" fill="url(#flap)"/>
    <path d="M70 222H305" stroke="#8a5a34" stroke-opacity=".4"/>
    <path d="M70 288H305V316H70Z" fill="#53284f"/>
    ${lettering('VELMORA', 188, 296, { height: 12, colour: '#f6e3c4', weight: 1, spacing: 6 })}
    <ellipse cx="188" cy="354" rx="140" ry="8" fill="#3a1d33" opacity=".16"/>`,
  );

/**
 * Holds the functions themselves, so a slide is drawn only when its entry is called.
 */
export const slides = { first, second, third, fourth };
