/*
 * Builds a stylised portrait as SVG markup from a few colours and a hair style. `portrait` paints
 * a backdrop and puts `figure` on it; `figure` stacks hair, neck, dress, face and hair again, so
 * what comes later covers what came before. The hair styles are tables of edge points which
 * `figure` passes to `lock`, except curls, which are clouds made by `curls`. Gradient ids are
 * fixed words, so two figures in one SVG document would share ids and could take each other's
 * colours.
 */
import type { Point } from './drawing';
import { linear, mix } from './drawing';
import { curls, lock } from './hair';

/**
 * Colours are mixed into lighter and darker tones further down, so a look needs just one value
 * each for skin, hair and dress.
 */
export type Look = {
  skin: string;
  hair: string;
  /**
   * `curls` stands apart because it has no entry in `STYLES`; `figure` must test for it before it
   * looks up the table. A new key in `STYLES` becomes a valid style by itself.
   */
  style: keyof typeof STYLES | 'curls';
  dress: string;
  /**
   * Starting number for the strands, 1 if left out. Layers and clouds add their own offset to it.
   */
  seed?: number;
  /** Grown-out hair at the parting. */
  roots?: string;
  /** More and thinner strands for pictures that are kept as files. */
  fine?: number;
};

/**
 * The gradient has no units of its own, so it stretches with the ellipse's bounding box and
 * reaches zero opacity exactly at the rim. That is why no edge shows, even on a flat spot such as
 * the chin's 18 by 6. Each call needs an id not used elsewhere in the picture.
 */
const glow = (id: string, x: number, y: number, rx: number, ry: number, colour: string, opacity: number) =>
  `<radialGradient id="${id}"><stop stop-color="${colour}" stop-opacity="${opacity}"/><stop offset="1" stop-color="${colour}" stop-opacity="0"/></radialGradient><ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="url(#${id})"/>`;

/** A calm face turned to the left, eyes lowered. */
function face({ skin, hair }: Look) {
  // Must stay the same mix as `shade` in `figure`, or the face would no longer match the neck and
  // ear.
  const shade = mix(skin, '#6a2420', 0.3);
  // Used only at the first stop of the skin gradient, so the upper left of the face, the side it
  // is turned to, gets this tone.
  const light = mix(skin, '#fff1e2', 0.4);
  // The lower lip takes this colour directly; the upper lip mixes in a dark red as well, which
  // separates the two without an outline.
  const lips = mix(skin, '#a8283f', 0.55);
  // Brows and lashes are mixed from the hair colour, so they follow it when a look changes.
  const brow = mix(hair, '#2a1712', 0.5);
  const lash = mix(hair, '#1c0f10', 0.85);
  // Order matters: the contour comes first, the soft glows tint it, and the features go on top,
  // with the gloss on the lip last. The turn of the head lies in the numbers: the near eyelid
  // spans x 193 to 230, the far one only 151 to 170. A feature that is moved on one side needs a
  // matching, narrower move on the other.
  return `
    ${linear('skin', [140, 200], [275, 290], [0, light], [0.35, skin], [1, mix(skin, shade, 0.55)])}
    <path id="contour" d="M190 122C164 130 149 164 148 198C148 212 151 220 149 232C147 242 144 250 146 262C148 276 152 286 155 300C158 318 168 336 184 341C200 344 222 332 244 312C264 294 276 262 276 226C276 170 240 112 190 122Z" fill="url(#skin)"/>
    ${glow('cheek', 226, 274, 34, 24, '#d8505a', 0.28)}${glow('far', 155, 272, 12, 16, '#d8505a', 0.2)}
    ${glow('socket', 208, 232, 28, 16, shade, 0.45)}${glow('socket2', 160, 232, 13, 14, shade, 0.4)}
    ${glow('side', 188, 262, 12, 26, shade, 0.35)}${glow('chin', 186, 322, 18, 6, shade, 0.3)}
    ${glow('brightness', 170, 262, 7, 12, '#ffffff', 0.35)}
    <path d="M190 212C200 203 218 202 236 213C220 208 204 209 191 216Z" fill="${brow}"/>
    <path d="M170 212C164 205 156 205 150 212C156 209 163 210 169 216Z" fill="${brow}"/>
    <path d="M193 238C198 226 220 225 230 238C222 246 202 248 193 238Z" fill="${mix(skin, shade, 0.28)}"/>
    <path d="M170 238C166 228 155 228 151 237C155 245 166 246 170 238Z" fill="${mix(skin, shade, 0.2)}"/>
    <path d="M192 237.500C200 245 218 246 229 238L236 237C230 246 222 249.500 212 249.500C202 249.500 196 245 192 237.500Z" fill="${lash}"/>
    <path d="M171 237.500C166 243.500 157 244 151 237.500L148 239C152 246 157 247.500 161 247.500C166 247.500 170 243 171 237.500Z" fill="${lash}"/>
    <path d="M178 236C172 250 165 262 163 270C163 276 169 279 176 277C180 280 186 278 188 274" fill="none" stroke="${shade}" stroke-width="1.8" stroke-linecap="round" stroke-linejoin="round" opacity=".75"/>
    <path d="M160 301C165 296 170 293 174 296C180 292 190 296 201 301C188 303 172 303 160 301Z" fill="${mix(lips, '#4a0f1c', 0.25)}"/>
    <path d="M160 301C172 303 188 303 201 301C194 311 186 314 178 314C170 314 164 309 160 301Z" fill="${lips}"/>
    ${glow('lip', 175, 307, 8, 3, '#ffffff', 0.4)}`;
}

/**
 * Only the options that describe a layer's form. Id, colour, roots, strand width, detail and seed
 * are left out because `hairOf` supplies them. Both edges list their points from one end of the
 * strands to the other, and in each table entry they have equally many.
 */
type Strands = Pick<
  Parameters<typeof lock>[0],
  'left' | 'right' | 'count' | 'bundles' | 'shine' | 'tips' | 'curl'
>;
/**
 * Within each list the order is the painting order, so a later layer lies over an earlier one.
 */
type Style = { behind: readonly Strands[]; front: readonly Strands[] };

/** How hair falls: behind neck and shoulders, and over the face's borders. */
const STYLES = {
  long: {
    behind: [
      {
        left: [
          [190, 130],
          [150, 200],
          [140, 290],
          [150, 360],
          [124, 430],
          [140, 520],
        ],
        right: [
          [240, 130],
          [320, 200],
          [330, 290],
          [318, 360],
          [346, 430],
          [330, 520],
        ],
        count: 200,
        shine: [],
        tips: true,
      },
    ],
    front: [
      {
        left: [
          [190, 101],
          [152, 110],
          [126, 160],
          [124, 236],
          [138, 300],
          [110, 370],
          [126, 440],
          [104, 500],
        ],
        right: [
          [193, 130],
          [170, 146],
          [151, 184],
          [146, 236],
          [155, 300],
          [140, 370],
          [158, 430],
          [140, 500],
        ],
        count: 160,
        bundles: 3,
        shine: [0.2, 0.56],
        tips: true,
      },
      {
        left: [
          [190, 128],
          [224, 146],
          [252, 190],
          [264, 250],
          [244, 320],
          [274, 390],
          [238, 470],
          [262, 540],
        ],
        right: [
          [188, 101],
          [254, 96],
          [320, 150],
          [344, 240],
          [322, 320],
          [368, 400],
          [334, 480],
          [360, 540],
        ],
        count: 420,
        bundles: 10,
        shine: [0.2, 0.48, 0.8],
      },
    ],
  },
  bob: {
    behind: [
      {
        left: [
          [190, 130],
          [150, 200],
          [140, 270],
          [152, 340],
        ],
        right: [
          [240, 130],
          [318, 200],
          [326, 290],
          [290, 356],
        ],
        count: 160,
        shine: [],
      },
    ],
    front: [
      {
        left: [
          [190, 101],
          [152, 110],
          [124, 160],
          [118, 236],
          [126, 306],
          [158, 340],
        ],
        right: [
          [193, 130],
          [170, 146],
          [151, 184],
          [146, 236],
          [150, 290],
          [162, 332],
        ],
        count: 140,
        bundles: 3,
        shine: [0.3, 0.7],
      },
      {
        left: [
          [190, 128],
          [224, 146],
          [252, 190],
          [264, 250],
          [264, 306],
          [240, 344],
        ],
        right: [
          [188, 101],
          [254, 96],
          [324, 150],
          [350, 240],
          [340, 330],
          [246, 362],
        ],
        count: 420,
        bundles: 9,
        shine: [0.26, 0.62],
      },
    ],
  },
  bun: {
    behind: [
      {
        left: [
          [290, 190],
          [276, 140],
          [300, 98],
          [340, 100],
        ],
        right: [
          [306, 206],
          [352, 204],
          [378, 150],
          [342, 100],
        ],
        count: 130,
        bundles: 4,
        shine: [0.35],
      },
      {
        left: [
          [288, 118],
          [320, 84],
          [370, 108],
          [368, 164],
        ],
        right: [
          [296, 148],
          [320, 130],
          [338, 146],
          [326, 198],
        ],
        count: 100,
        bundles: 3,
        shine: [0.3],
      },
    ],
    front: [
      {
        left: [
          [190, 101],
          [160, 108],
          [142, 140],
          [142, 176],
          [148, 206],
        ],
        right: [
          [194, 134],
          [172, 146],
          [156, 170],
          [151, 190],
          [149, 208],
        ],
        count: 80,
        bundles: 3,
        shine: [0.35],
      },
      {
        left: [
          [192, 132],
          [226, 150],
          [254, 196],
          [278, 222],
          [306, 204],
        ],
        right: [
          [188, 101],
          [244, 90],
          [300, 108],
          [326, 146],
          [318, 186],
        ],
        count: 380,
        bundles: 9,
        shine: [0.3],
      },
      {
        left: [
          [246, 182],
          [262, 222],
          [268, 262],
          [262, 300],
          [270, 326],
        ],
        right: [
          [256, 184],
          [272, 222],
          [277, 262],
          [268, 300],
          [271, 328],
        ],
        count: 22,
        bundles: 1,
        shine: [0.4],
        tips: true,
      },
    ],
  },
} as const satisfies Record<string, Style>;

/**
 * Used for the bun alone, where the hair is drawn back. It overlaps the right border of the face,
 * which ends at x 276, so it has to be painted after the face and before the front hair.
 */
const ear = (skin: string, shade: string) => `
    <path d="M264 236C270 222 286 224 285 242C284 258 276 272 266 270Z" fill="${mix(skin, shade, 0.35)}"/>
    <path d="M270 240C275 232 281 236 279 245C278 252 274 257 271 258" fill="none" stroke="${shade}" stroke-width="1.6" stroke-linecap="round" opacity=".6"/>
    ${linear('gold', [262, 276], [276, 296], [0, '#f6dc9a'], [1, '#b8863b'])}<circle cx="270" cy="283" r="8" fill="url(#gold)"/>`;

/** Head and shoulders without what is behind them, in 400 × 500. */
export function figure(look: Look) {
  // `face` gets the whole look but reads only skin and hair; the rest is used here.
  const { skin, hair, dress, style, roots, seed = 1, fine = 1 } = look;
  const shade = mix(skin, '#6a2420', 0.3);
  // The layer's index goes into both id and seed: ids become `front0`, `front1` and so on, and
  // strands differ from layer to layer. With `fine` 4, a layer of 160 strands gets 640, each about
  // 0.52 wide instead of 1.7. Width shrinks a little slower than the count grows, so the total
  // strand width rises by about 23 percent. `detail` grows with the number of edge points, 11 for
  // an edge of 8. The spread comes first so that the multiplied count replaces the table's.
  const hairOf = (layers: readonly Strands[], name: string, colour: string) =>
    layers
      .map((strands, at) =>
        lock({
          ...strands,
          id: `${name}${at}`,
          colour,
          roots,
          count: strands.count * fine,
          width: 1.7 / fine ** 0.85,
          detail: strands.left.length + 3,
          seed: seed + at,
        }),
      )
      .join('');
  // The offsets 0 to 3 give each cloud a seed of its own. `fine` raises only the number of curls
  // here, not their size, and `roots` has no effect on this style.
  const cloud = (middle: Point, reach: Point, count: number, offset: number) =>
    curls({ colour: hair, middle, reach, count: count * fine, size: 9, seed: seed + offset });
  // A point lands at 1.25 times its coordinates, less the shift. The bun reaches x 378, which
  // becomes 384.5 with the shift of 88 but would be 412.5 with 60, past the 400 wide frame. The
  // dress ends at y 590 after scaling, so its lower edge is cut off by the frame. Hair behind is
  // darkened to set it back from the face, except for the bun, whose rear layers are the visible
  // knot.
  return `
    <g transform="translate(${style === 'bun' ? -88 : -60} -60) scale(1.25)">
    ${style === 'curls' ? cloud([226, 206], [136, 132], 700, 0) : hairOf(STYLES[style].behind, 'behind', style === 'bun' ? hair : mix(hair, '#0c0606', 0.4))}
    ${linear('neck', [200, 320], [240, 420], [0, mix(shade, '#4a1512', 0.2)], [0.45, mix(skin, shade, 0.5)], [1, skin])}
    <path d="M206 320C208 350 206 376 190 392C168 408 120 412 96 432L60 520H380L352 432C330 412 290 404 274 386C264 370 264 330 268 280Z" fill="url(#neck)"/>
    ${linear('dress', [80, 420], [340, 520], [0, mix(dress, '#ffffff', 0.14)], [1, mix(dress, '#1a0a16', 0.2)])}
    <path d="M30 520C40 460 76 436 116 424C150 452 260 456 318 418C352 430 380 460 388 520Z" fill="url(#dress)"/>
    ${face(look)}
    ${style === 'bun' ? ear(skin, shade) : ''}
    ${
      style === 'curls'
        ? cloud([222, 112], [84, 34], 160, 1) +
          cloud([308, 214], [42, 92], 240, 2) +
          cloud([142, 150], [20, 40], 50, 3)
        : hairOf(STYLES[style].front, 'front', hair)
    }
    </g>`;
}

/**
 * `portrait` splits the backdrop off again, so `figure` never sees it and can also be placed on
 * other grounds.
 */
export type Portrait = Look & { backdrop: string };

/** The same before a soft backdrop. */
export const portrait = ({ backdrop, ...look }: Portrait) => `
  ${linear('back', [0, 0], [400, 500], [0, mix(backdrop, '#ffffff', 0.5)], [1, backdrop])}
  <rect width="400" height="500" fill="url(#back)"/>${figure(look)}`;
