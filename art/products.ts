/*
 * Draws shop products as SVG text on a square of 240 × 240. productAlone chooses a drawing
 * function by the type, derives a colour and a printed code from the product's code and hands them
 * over; product puts the result before a wall. The pieces, such as box, tube and jar, return
 * markup in the same 240 units, so that combinations can shrink and place them. Gradients and
 * clips are found by id, so the pieces use different names, and one piece can't appear twice in a
 * picture in two colours.
 */
import { brightness, inset, linear, mix, picture, seedOf } from './drawing';
import { lock } from './hair';
import { lettering } from './lettering';
import { colourIn, shadeCode } from './shades';

/**
 * The colour of lids, cards and the bowl, and the dark one of the two inks. Shaded sides are mixed
 * from it, so a new value carries through to them.
 */
const PLUM = '#53284f';
/**
 * The ground of the labels, and the pale ink that inkOn returns for darker colours.
 */
const IVORY = '#fbf6f2';
/**
 * For trim such as caps, the pump, handles and thin rules.
 */
const GOLD = '#c9a063';

/** What a product is drawn with: its shade's colour, and the shade's code as printed. */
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

/** Ink that reads on a colour. */
const inkOn = (colour: string) => (brightness(colour) > 0.52 ? PLUM : IVORY);

/**
 * width is half the shadow's breadth: 84 under the box at x 124 covers 40 to 208, and the height
 * follows at 13 percent. It belongs before the product's shapes, which have to cover its middle.
 */
const shadow = (id: string, x: number, y: number, width: number) =>
  `<radialGradient id="${id}"><stop stop-color="#3a1d33" stop-opacity=".38"/><stop offset="1" stop-color="#3a1d33" stop-opacity="0"/></radialGradient><ellipse cx="${x}" cy="${y}" rx="${width}" ry="${width * 0.13}" fill="url(#${id})"/>`;

/** Hair seen through a window. */
const hairWindow = (
  id: string,
  [x, y, width, height]: readonly [number, number, number, number],
  colour: string,
) =>
  `<clipPath id="${id}c"><rect x="${x}" y="${y}" width="${width}" height="${height}"/></clipPath><g clip-path="url(#${id}c)">${lock(
    {
      id: `${id}h`,
      left: [
        [x - 50, y - 10],
        [x - 20, y + height * 0.35],
        [x - 48, y + height * 0.7],
        [x - 26, y + height + 10],
      ],
      right: [
        [x + width + 20, y - 10],
        [x + width + 56, y + height * 0.35],
        [x + width + 24, y + height * 0.7],
        [x + width + 50, y + height + 10],
      ],
      colour,
      count: 150,
      width: 1,
      seed: seedOf(colour),
      bundles: 8,
      shine: [0.3, 0.78],
    },
  )}</g>`;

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
  ${lettering(code, 115, 180, { height: code.length > 5 ? 8 : 12, colour: PLUM, weight: 1, spacing: 2.6 })}`;

/** A tube on its cap. */
const tube = ({ colour, code }: Shade, name: string) => `
  ${shadow('tubeShadow', 120, 208, 50)}
  ${round('tubeBody', 84, 156, mix(colour, '#ffffff', 0.12))}${round('tubeCap', 94, 146, GOLD)}
  <path d="M82 30H158V37H82Z" fill="${mix(colour, '#1a0a14', 0.2)}"/>
  <path d="M82 37H158C157 90 152 140 148 176H92C88 140 83 90 82 37Z" fill="url(#tubeBody)"/>
  <path d="M94 176H146V202A5 5 0 0 1 141 207H99A5 5 0 0 1 94 202Z" fill="url(#tubeCap)"/>
  ${lettering('VELMORA', 120, 74, { height: 8, colour: inkOn(colour), weight: 1.2, spacing: 3 })}
  ${lettering(name, 120, 92, { height: 4.6, colour: inkOn(colour), weight: 1.1, spacing: 4 })}
  ${lettering(code, 120, 134, { height: 9, colour: inkOn(colour), weight: 1, spacing: 2.6 })}`;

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
    ${lock({
      id: 'bristles',
      left: [
        [117, 86],
        [116, 100],
        [120, 118],
      ],
      right: [
        [145, 86],
        [146, 100],
        [142, 118],
      ],
      colour: '#3d291d',
      count: 40,
      width: 1,
      shine: [],
    })}
  </g>`;

/**
 * A gift or membership card with kind as its second line. The strands begin and end outside the
 * card, from x 20 to 240 against its own 26 to 214, so the clip cuts them off at the rounded edge.
 * The clip is used inside the turned group and tilts with the card, while the shadow stays outside
 * and lies level.
 */
const card = (kind: string) => `
  ${shadow('cardShadow', 120, 186, 92)}
  <g transform="rotate(-7 120 120)">
    ${linear('card', [30, 66], [210, 178], [0, '#8a3a78'], [0.5, PLUM], [1, '#2e1730'])}
    <clipPath id="cardEdge"><rect x="26" y="64" width="188" height="116" rx="11"/></clipPath>
    <rect x="26" y="64" width="188" height="116" rx="11" fill="url(#card)"/>
    <g clip-path="url(#cardEdge)" opacity=".55">${lock({
      id: 'cardHair',
      left: [
        [20, 190],
        [80, 150],
        [130, 168],
        [220, 96],
      ],
      right: [
        [60, 210],
        [110, 186],
        [160, 200],
        [240, 150],
      ],
      colour: '#b666a9',
      count: 60,
      width: 0.9,
      shine: [0.5],
    })}</g>
    ${lettering('VELMORA', 42, 82, { height: 12, colour: '#f6e3c4', weight: 1, spacing: 3.6, from: 'start' })}
    ${lettering(kind, 42, 104, { height: 5, colour: '#f6e3c4', weight: 1, spacing: 4, from: 'start' })}
  </g>`;

/**
 * Shrinks a piece around the top left corner, then moves it. The foot of a tube at (120, 208),
 * placed at 110, 76 with a scale of 0.62, ends up near (184, 205). To stand pieces on one line,
 * work out their feet in this way.
 */
const placed = (drawing: string, x: number, y: number, scale: number) =>
  `<g transform="translate(${x} ${y}) scale(${scale})">${drawing}</g>`;

/** A small bottle with a dropper. */
const dropper = ({ colour }: Shade, name: string) => `
  ${shadow('dropperShadow', 120, 204, 48)}
  ${round('dropperGlass', 88, 152, mix(colour, '#8a5a3c', 0.35))}${round('dropperTop', 106, 134, GOLD)}${round('rubber', 110, 130, PLUM)}
  <path d="M110 46A10 10 0 0 1 130 46V74H110Z" fill="url(#rubber)"/><path d="M106 72H134V96H106Z" fill="url(#dropperTop)"/>
  <path d="M88 118C88 104 98 98 106 96H134C142 98 152 104 152 118V194A10 10 0 0 1 142 204H98A10 10 0 0 1 88 194Z" fill="url(#dropperGlass)"/>
  <path d="M92 126H148V182H92Z" fill="${IVORY}" opacity=".95"/>
  ${lettering('VELMORA', 120, 138, { height: 6.4, colour: PLUM, weight: 1.2, spacing: 2.6 })}
  ${lettering(name, 120, 154, { height: 4.4, colour: PLUM, weight: 1.1, spacing: 3 })}
  <path d="M106 168H134" stroke="${GOLD}"/>`;

/** A slim tube beside its wand. */
const wand = ({ colour }: Shade, name: string) => `
  ${shadow('wandShadow', 116, 206, 66)}
  <g transform="rotate(9 92 130)">${round('wandTube', 78, 108, colour)}${round('wandEnd', 78, 108, GOLD)}
    <path d="M78 96H108V196A8 8 0 0 1 100 204H86A8 8 0 0 1 78 196Z" fill="url(#wandTube)"/><path d="M80 84H106V96H80Z" fill="url(#wandEnd)"/>
    <g transform="rotate(90 93 150)">${lettering('VELMORA', 93, 143, { height: 7, colour: IVORY, weight: 1.2 })}${lettering(name, 93, 156, { height: 3.8, colour: IVORY, weight: 1.2 })}</g>
  </g>
  <g transform="rotate(-16 156 120)">${round('wandCap', 142, 170, PLUM)}
    <path d="M142 110H170V196A6 6 0 0 1 164 202H148A6 6 0 0 1 142 196Z" fill="url(#wandCap)"/><path d="M154.5 66H157.5V110H154.5Z" fill="${GOLD}"/>
    ${lock({
      id: 'wandTip',
      left: [
        [151, 34],
        [147, 50],
        [151, 68],
      ],
      right: [
        [161, 34],
        [165, 50],
        [161, 68],
      ],
      colour,
      count: 30,
      width: 1.2,
      shine: [],
    })}
  </g>`;

/**
 * The 45 pins form nine rows of five. Rows near the ends are drawn in to follow the pad's round
 * corners: the outermost pin stands 24 from the middle, but 20.4 in the second row and 13.2 in the
 * first. Inside the callback, inset is this factor and hides the imported function of that name.
 */
const hairBrush = () => `
  ${shadow('brushShadow', 120, 204, 74)}
  <g transform="rotate(32 120 120)">
    ${round('brushHandle', 106, 134, PLUM)}${linear('brushPad', [80, 20], [160, 130], [0, mix(PLUM, '#ffffff', 0.2)], [1, PLUM])}
    <path d="M110 128H130L134 208A14 14 0 0 1 106 208Z" fill="url(#brushHandle)"/>
    <rect x="78" y="14" width="84" height="122" rx="38" fill="url(#brushPad)"/><rect x="87" y="23" width="66" height="104" rx="30" fill="#e9cfd0"/>
    <g fill="${GOLD}">${Array.from({ length: 45 }, (_, pin) => {
      const [column, row] = [pin % 5, Math.floor(pin / 5)];
      const inset = row === 0 || row === 8 ? 0.55 : row === 1 || row === 7 ? 0.85 : 1;
      return `<circle cx="${120 + (column - 2) * 12 * inset}" cy="${31 + row * 11}" r="1.9"/>`;
    }).join('')}</g>
  </g>`;

/** A colouring cape on a hanger. */
const cape = () => `
  ${linear('cape', [60, 60], [190, 210], [0, mix(PLUM, '#ffffff', 0.2)], [1, mix(PLUM, '#1a0a14', 0.25)])}${shadow('capeShadow', 120, 212, 80)}
  <path d="M120 50V40A8 8 0 1 0 112 32M120 50 66 76M120 50 174 76" fill="none" stroke="${GOLD}" stroke-width="3.5" stroke-linecap="round"/>
  <path d="M102 60C108 72 132 72 138 60L176 76C188 118 196 164 204 204C180 214 60 214 36 204C44 164 52 118 64 76Z" fill="url(#cape)"/>
  <path d="M84 84C76 124 72 168 68 208M108 76C104 120 102 168 102 211M132 76C136 120 138 168 138 211M156 84C164 124 168 168 172 208" fill="none" stroke="#1a0a14" stroke-opacity=".22" stroke-width="2.5"/>
  ${lettering('VELMORA', 120, 104, { height: 9, colour: '#f6e3c4', weight: 1 })}`;

/**
 * Drawing functions by product type. They receive the shade with its printed code and, as a second
 * argument, the product's whole code, which a few of them search for words. Where pieces are
 * joined with +, the later one is painted in front. box is read while the table is built, so it
 * has to be defined above.
 */
const PRODUCTS: Record<string, (shade: Shade, code: string) => string> = {
  color_kit: box,
  // The name replaces the shade's code on the box, which works because it comes after the spread.
  // With more than five letters it is set 8 high instead of 12. The bowl stands lower than the
  // box, at about 205 against 183, and so looks nearer.
  brevane: (shade) =>
    placed(box({ ...shade, code: 'BREVANE' }), -14, 14, 0.82) + placed(bowlAndBrush(shade), 112, 94, 0.56),
  // The box carries the name, while the tube still prints the shade's own code. Painted second,
  // the tube overlaps the right side of the box, from about 161 to 172.
  sheerflare: (shade) =>
    placed(box({ ...shade, code: 'SHEERFLARE' }), -8, 0, 0.96) + placed(tube(shade, 'LIGHT'), 110, 76, 0.62),
  // Differs from the next entry in the words under the brand alone, so a change to tube shows in
  // both.
  extra_tube: (shade) => tube(shade, 'COLOR CREAM'),
  glintly: (shade) => tube(shade, 'GLINTLY'),
  // Without a pump the bottle gets a plain cap in the dark packaging colour instead of a gold top.
  gloss: (shade) => bottle(shade, 'GLASS GLOSS', false),
  // The jar mixes the shade with almost as much cream, so strong colours look milder here than on
  // a tube.
  hair_masks: (shade) => jar(shade, 'HAIR MASK'),
  haircare: (shade) => bottle(shade, 'SHAMPOO', true),
  // Prints no shade code; the colour shows on the tube and on the tip of the wand.
  norvessa: (shade) => wand(shade, 'NORVESSA'),
  // The joined word has to be tested first, because it contains 'conditioner' as well and would
  // otherwise give the tube alone. A code with neither word falls through to the shampoo. In the
  // pair, both pieces stand at about 205: 210 × 0.95 + 6 for the bottle, 207 × 0.8 + 40 for the
  // tube.
  tonelyx: (shade, code) =>
    code.includes('shampooconditioner')
      ? placed(bottle(shade, 'SHAMPOO', true), -26, 6, 0.95) + placed(tube(shade, 'CONDITIONER'), 66, 40, 0.8)
      : code.includes('conditioner')
        ? tube(shade, 'CONDITIONER')
        : bottle(shade, 'SHAMPOO', true),
  // The dropper's label has room for a name but shows no shade code. This type has no entry in
  // PLAIN, so without a shade its colour comes from PASTELS.
  scalp_oil: (shade) => dropper(shade, 'SCALP OIL'),
  vantrix: (shade) => dropper(shade, 'VANTRIX'),
  // Listed from back to front, with feet at about 195, 198 and 211, so the jar covers parts of the
  // other two. The box keeps the shade's code here, unlike the kits that print a name.
  set: (shade) =>
    placed(box(shade), -30, 6, 0.92) +
    placed(bottle(shade, 'GLOSS', false), 84, 30, 0.8) +
    placed(jar(shade, 'MASK'), 84, 112, 0.5),
  // The words are looked for in the code as written, in lower case: 'cape' first, then 'bowl', and
  // a brush for the rest. Tools ignore the shade, so the bowl gets a fixed brown; its code merely
  // completes the type, as bowlAndBrush doesn't read it.
  tools: (_, code) =>
    code.includes('cape')
      ? cape()
      : code.includes('bowl')
        ? bowlAndBrush({ colour: '#6b472f', code: '' })
        : hairBrush(),
  // Cards take neither shade nor code, so two products of one card type look alike. The three
  // membership types below share one wording.
  giftcard: () => card('GIFT CARD'),
  omni_memb: () => card('MEMBERSHIP'),
  trs_memb: () => card('MEMBERSHIP'),
  color_plus_membership: () => card('MEMBERSHIP'),
};

/** What a product without a shade is coloured with, by its type or else by chance. */
const PLAIN: Record<string, string> = {
  brevane: '#6b472f',
  sheerflare: '#dcbc8c',
  gloss: '#c9a68f',
  extra_tube: '#8c5a80',
  vantrix: '#b98a5c',
  set: '#7a4a30',
};

/**
 * For a product with neither a shade nor a colour for its type. The choice follows from the code,
 * so it doesn't change between runs as long as the list keeps its length and order.
 */
const PASTELS = ['#b79ab5', '#a9b8a2', '#d8bfa8', '#a3afc6', '#d3a3a8'];

/** A product by its type and code, with nothing behind it. An unknown type is a colour kit. */
export function productAlone(type: string, code: string) {
  // hasOwn keeps a type such as 'toString' from finding the function that plain objects inherit;
  // it gets the box like other unknown types.
  const draw = Object.hasOwn(PRODUCTS, type) ? PRODUCTS[type]! : box;
  // The shade in the code comes first, then the type's own colour, then a pastel. A gloss without
  // a shade is '#c9a68f', while a hair mask without one goes on to the pastels, having no entry in
  // PLAIN. The remainder needs seedOf to give a whole number that isn't negative.
  const colour = colourIn(code) ?? PLAIN[type] ?? PASTELS[seedOf(code) % PASTELS.length]!;
  // The first item is dropped and the others are joined, as with a match followed by its groups:
  // ['6rc', '6', 'rc'] would print as 6RC. Without a shade nothing is printed.
  const printed = shadeCode(code)?.slice(1).join('').toUpperCase() ?? '';
  // The code goes along twice, shortened for printing and whole as the second argument, since
  // words like 'cape' or 'conditioner' aren't to be found in the printed form.
  return picture(240, 240, draw({ colour, code: printed }, code));
}

/** The same as in a shop's photo. */
export const product = (type: string, code: string) =>
  picture(
    240,
    240,
    `${linear('wall', [0, 0], [0, 240], [0, '#fbf7f5'], [0.74, '#f3e9e7'], [0.76, '#ecdfde'], [1, '#f5edeb'])}<rect width="240" height="240" fill="url(#wall)"/>${inset(productAlone(type, code), 0, 0, 240)}`,
  );
