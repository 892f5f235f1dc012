/*
 * Draws shop pictures of products as SVG markup, tinted by a hair shade. `product` turns the shade
 * into a colour and a short code, picks a drawing from `PRODUCTS` and lays it over a common wall
 * and table. Single drawings share one 240 × 240 coordinate space and start with their shadow, so
 * the object covers it; sets combine them through `placed`. Ids are fixed per drawing, so
 * different drawings can share a picture, but the same one used twice would repeat its ids.
 */
import { linear, mix, picture, seedOf } from './drawing';
import { hairColour, lock } from './hair';
import { lettering } from './lettering';

/**
 * Packaging colour that does not follow the shade: lids, the bowl, the box's side and most
 * lettering.
 */
const PLUM = '#53284f';
/**
 * Serves as label ground on jar and bottle, and as lettering colour on the tube, which is printed
 * directly on the tinted body.
 */
const IVORY = '#fbf6f2';
const GOLD = '#c9a063';

/** What a product is drawn with: its shade's colour and code. */
type Shade = { colour: string; code: string };

/** Light on something round between two sides. */
const round = (id: string, left: number, right: number, colour: string) =>
  linear(
    id,
    [left, 0],
    [right, 0],
    [0, mix(colour, '#1a0a14', 0.3)],
    [0.18, mix(colour, '#ffffff', 0.25)],
    [0.3, mix(colour, '#ffffff', 0.5)],
    [0.42, colour],
    [0.8, mix(colour, '#1a0a14', 0.16)],
    [1, mix(colour, '#1a0a14', 0.42)],
  );

/**
 * `width` is the horizontal radius, so 84 gives an ellipse 168 across and about 22 high. The
 * opacity falls to zero at the rim, which leaves no hard border.
 */
const shadow = (id: string, x: number, y: number, width: number) =>
  `<radialGradient id="${id}"><stop stop-color="#3a1d33" stop-opacity=".38"/><stop offset="1" stop-color="#3a1d33" stop-opacity="0"/></radialGradient><ellipse cx="${x}" cy="${y}" rx="${width}" ry="${width * 0.13}" fill="url(#${id})"/>`;

/** Hair seen through a window. */
const hairWindow = (id: string, [x, y, width, height]: readonly [number, number, number, number], colour: string) =>
  `<clipPath id="${id}c"><rect x="${x}" y="${y}" width="${width}" height="${height}"/></clipPath><g clip-path="url(#${id}c)">${lock({
    id: `${id}h`,
    left: [[x - 50, y - 10], [x - 20, y + height * 0.35], [x - 48, y + height * 0.7], [x - 26, y + height + 10]],
    right: [[x + width + 20, y - 10], [x + width + 56, y + height * 0.35], [x + width + 24, y + height * 0.7], [x + width + 50, y + height + 10]],
    colour,
    count: 150,
    width: 1,
    seed: seedOf(colour),
    bundles: 8,
    shine: [0.3, 0.78],
  })}</g>`;

/** The colour kit: a box with hair in its shade. */
const box = ({ colour, code }: Shade) => `
  ${shadow('boxShadow', 124, 206, 84)}
  ${linear('boxSide', [166, 0], [190, 0], [0, mix(PLUM, '#1a0a14', 0.25)], [1, mix(PLUM, '#1a0a14', 0.55)])}
  ${linear('boxFront', [64, 34], [166, 206], [0, '#ffffff'], [1, '#f1e6e3'])}
  <path d="M166 34 188 44V198L166 206Z" fill="url(#boxSide)"/>
  <path d="M64 34H166V206H64Z" fill="url(#boxFront)"/>
  ${hairWindow('box', [64, 84, 102, 84], colour)}
  <path d="M64 84H166M64 168H166" stroke="${GOLD}" stroke-width="1.2"/>
  ${lettering('VELMORA', 115, 50, { height: 10, colour: PLUM, weight: 1.1, spacing: 3.4 })}
  ${lettering('HAIR COLOR', 115, 67, { height: 4.6, colour: mix(PLUM, '#ffffff', 0.25), weight: 1, spacing: 4 })}
  ${lettering(code, 115, 180, { height: 12, colour: PLUM, weight: 1, spacing: 2.6 })}`;

/** A tube on its cap. */
const tube = ({ colour, code }: Shade, name: string) => `
  ${shadow('tubeShadow', 120, 208, 50)}
  ${round('tubeBody', 84, 156, mix(colour, '#ffffff', 0.12))}${round('tubeCap', 94, 146, GOLD)}
  <path d="M82 30H158V37H82Z" fill="${mix(colour, '#1a0a14', 0.2)}"/>
  <path d="M82 37H158C157 90 152 140 148 176H92C88 140 83 90 82 37Z" fill="url(#tubeBody)"/>
  <path d="M94 176H146V202A5 5 0 0 1 141 207H99A5 5 0 0 1 94 202Z" fill="url(#tubeCap)"/>
  ${lettering('VELMORA', 120, 74, { height: 8, colour: IVORY, weight: 1.2, spacing: 3 })}
  ${lettering(name, 120, 92, { height: 4.6, colour: IVORY, weight: 1.1, spacing: 4 })}
  ${lettering(code, 120, 134, { height: 9, colour: IVORY, weight: 1, spacing: 2.6 })}`;

/** A wide jar with a lid. */
const jar = ({ colour, code }: Shade, name: string) => `
  ${shadow('jarShadow', 120, 196, 80)}
  ${round('jarBody', 54, 186, mix(colour, '#f6ece6', 0.45))}${round('jarLid', 50, 190, PLUM)}
  <path d="M54 112H186V180A18 18 0 0 1 168 198H72A18 18 0 0 1 54 180Z" fill="url(#jarBody)"/>
  <path d="M50 78A6 6 0 0 1 56 72H184A6 6 0 0 1 190 78V114H50Z" fill="url(#jarLid)"/>
  <path d="M50 112H190" stroke="${GOLD}" stroke-width="2"/>
  <path d="M76 126H164V182H76Z" fill="${IVORY}" opacity=".94"/>
  ${lettering('VELMORA', 120, 136, { height: 9, colour: PLUM, weight: 1.1, spacing: 3 })}
  ${lettering(name, 120, 152, { height: 4.6, colour: PLUM, weight: 1.1, spacing: 3.6 })}
  ${lettering(code, 120, 165, { height: 8, colour: mix(colour, '#3a1d33', 0.4), weight: 1.1 })}`;

/** A tall bottle, with a pump or a cap. */
const bottle = ({ colour, code }: Shade, name: string, pump: boolean) => `
  ${shadow('bottleShadow', 120, 210, 56)}
  ${round('bottleBody', 82, 158, mix(colour, '#ffffff', 0.08))}${round('bottleTop', 104, 136, pump ? GOLD : PLUM)}
  ${
    pump
      ? `<path d="M117 24H123V46H117Z" fill="url(#bottleTop)"/><path d="M88 22A4 4 0 0 1 92 18H130A6 6 0 0 1 136 24V28H96L90 34H86Z" fill="url(#bottleTop)"/><path d="M106 44H134V62H106Z" fill="url(#bottleTop)"/>`
      : '<path d="M104 32A4 4 0 0 1 108 28H132A4 4 0 0 1 136 32V62H104Z" fill="url(#bottleTop)"/>'
  }
  <path d="M82 88C82 70 96 62 106 60H134C144 62 158 70 158 88V200A10 10 0 0 1 148 210H92A10 10 0 0 1 82 200Z" fill="url(#bottleBody)"/>
  <path d="M90 104H150V182H90Z" fill="${IVORY}" opacity=".95"/>
  ${lettering('VELMORA', 120, 116, { height: 7, colour: PLUM, weight: 1.2, spacing: 2.6 })}
  ${lettering(name, 120, 130, { height: 4.2, colour: PLUM, weight: 1.1, spacing: 3 })}
  <path d="M102 143H138" stroke="${GOLD}" stroke-width="1"/>
  ${lettering(code, 120, 153, { height: 9, colour: mix(colour, '#3a1d33', 0.4), weight: 1.1 })}`;

/** A brush with hair of the shade's colour on it, and a bowl of colour. */
const bowlAndBrush = ({ colour }: Shade) => `
  ${shadow('bowlShadow', 116, 198, 84)}
  ${round('bowl', 40, 190, PLUM)}${linear('cream', [60, 120], [170, 150], [0, mix(colour, '#ffffff', 0.45)], [1, colour])}
  <ellipse cx="115" cy="134" rx="75" ry="20" fill="${mix(PLUM, '#1a0a14', 0.4)}"/>
  <ellipse cx="115" cy="138" rx="66" ry="15" fill="url(#cream)"/>
  <path d="M74 136C92 128 112 146 132 135S154 132 160 136" fill="none" stroke="${mix(colour, '#ffffff', 0.6)}" stroke-width="3" stroke-linecap="round" opacity=".6"/>
  <path d="M40 134C42 178 68 198 115 198S188 178 190 134C190 145 156 154 115 154S40 145 40 134Z" fill="url(#bowl)"/>
  <g transform="rotate(38 130 110)">
    ${round('handle', 124, 138, GOLD)}<path d="M126 -4A5 5 0 0 1 136 -4L139 74H123Z" fill="url(#handle)"/>
    <path d="M116 74H146V86H116Z" fill="${PLUM}"/>
    ${lock({ id: 'bristles', left: [[117, 86], [116, 100], [120, 118]], right: [[145, 86], [146, 100], [142, 118]], colour: '#3d291d', count: 40, width: 1, shine: [] })}
  </g>`;

/**
 * Takes no shade, so a gift card looks the same whatever shade is asked for. The clip path sits
 * inside the rotated group and turns with the card, keeping the strands within its rounded
 * corners. The shadow stays outside the group and so remains level on the table.
 */
const card = () => `
  ${shadow('cardShadow', 120, 186, 92)}
  <g transform="rotate(-7 120 120)">
    ${linear('card', [30, 66], [210, 178], [0, '#8a3a78'], [0.5, PLUM], [1, '#2e1730'])}
    <clipPath id="cardEdge"><rect x="26" y="64" width="188" height="116" rx="11"/></clipPath>
    <rect x="26" y="64" width="188" height="116" rx="11" fill="url(#card)"/>
    <g clip-path="url(#cardEdge)" opacity=".55">${lock({ id: 'cardHair', left: [[20, 190], [80, 150], [130, 168], [220, 96]], right: [[60, 210], [110, 186], [160, 200], [240, 150]], colour: '#b666a9', count: 60, width: 0.9, shine: [0.5] })}</g>
    ${lettering('VELMORA', 42, 82, { height: 12, colour: '#f6e3c4', weight: 1, spacing: 3.6, from: 'start' })}
    ${lettering('GIFT CARD', 42, 104, { height: 5, colour: '#f6e3c4', weight: 1, spacing: 4, from: 'start' })}
  </g>`;

/**
 * Scales about the origin first and then moves, so `x` and `y` are in units of the final picture.
 * With -14, 14 and 0.82 the box's left edge at 64 lands at about 38.5 and its bottom at 206 lands
 * at about 183.
 */
const placed = (drawing: string, x: number, y: number, scale: number) =>
  `<g transform="translate(${x} ${y}) scale(${scale})">${drawing}</g>`;

/**
 * Each entry returns bare markup without a surrounding picture, which is what lets `placed` nest
 * it. Keys are matched exactly against the `type` given to `product`.
 */
const PRODUCTS: Record<string, (shade: Shade) => string> = {
  color_kit: box,
  // Pieces are painted in the order they are joined, so the bowl stands in front of the box.
  root_touch_up: (shade) => placed(box(shade), -14, 14, 0.82) + placed(bowlAndBrush(shade), 112, 94, 0.56),
  gloss: (shade) => tube(shade, 'GLOSS'),
  hair_mask: (shade) => jar(shade, 'HAIR MASK'),
  // The last argument chooses the top: `true` gives a gold pump, `false` a plum cap.
  glintly: (shade) => bottle(shade, 'GLINTLY', true),
  // Only the box gets the word in place of the code, through a copy of the shade; the tube still
  // carries the real code, and both keep the same colour.
  sheerflare: (shade) => placed(box({ ...shade, code: 'SHEER' }), -8, 0, 0.96) + placed(tube(shade, 'LIGHT'), 110, 76, 0.62),
  toner: (shade) => bottle(shade, 'TONER', false),
  shampoo: (shade) => bottle(shade, 'SHAMPOO', true),
  conditioner: (shade) => tube(shade, 'CARE'),
  tools: bowlAndBrush,
  gift_card: card,
  // The bases step down from back to front: the box ends near y 196, the bottle at 198 and the jar
  // at 211. Joining them in this order makes the jar overlap the bottle, as its place nearest to
  // the viewer demands.
  bundle: (shade) =>
    placed(box(shade), -30, 6, 0.92) + placed(bottle(shade, 'CARE', true), 84, 30, 0.8) + placed(jar(shade, 'MASK'), 84, 112, 0.5),
};

/** A product as in a shop's photo. An unknown kind is a colour kit. */
export function product(type: string, shade: string) {
  // Looks at own keys only. A plain lookup of a type such as `constructor` would find an inherited
  // function instead of falling back to the box.
  const draw = Object.hasOwn(PRODUCTS, type) ? PRODUCTS[type]! : box;
  const colour = hairColour(shade);
  // Six hex digits, with or without the hash and in either case, are a colour and not a name to
  // print, so `#e0dadd` is not passed on as a code while `6RC` is. Other shades are cut to five
  // characters, since the drawings letter the code at a fixed height and give no maximum width.
  const code = /^#?[0-9a-f]{6}$/i.test(shade) ? '' : shade.slice(0, 5);
  // The stops at 0.74 and 0.76 lie so close that the wall changes to the table between y 178 and
  // 182. All shadows, also those of the scaled sets, are centred below that line; a new drawing
  // should stand there too, or it will seem to float.
  return picture(
    240,
    240,
    `${linear('wall', [0, 0], [0, 240], [0, '#fbf7f5'], [0.74, '#f3e9e7'], [0.76, '#ecdfde'], [1, '#f5edeb'])}<rect width="240" height="240" fill="url(#wall)"/>${draw({ colour, code })}`,
  );
}
