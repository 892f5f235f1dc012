/*
 * Draws a woman's head and shoulders as SVG text from a handful of colours, a hairstyle and a
 * seed. figure builds the layers from back to front: hair behind, neck, dress, face, ear and hair
 * in front; portrait puts a backdrop behind that. Hair comes either from strands listed for the
 * style or from clouds of curls. Gradients are found by fixed ids, so two figures in one document
 * would compete for the same names.
 */
import type { Point } from './drawing';
import { brightness, linear, mix } from './drawing';
import { curls, lock } from './hair';
import type { Strands } from './hairstyles';
import { hairstyles } from './hairstyles';

/**
 * 'curls' has no entry in hairstyles and is drawn by a branch of its own, which takes no notice of
 * roots. Without a seed or fine, figure uses 1 for both.
 */
export type Look = {
  skin: string;
  hair: string;
  style: keyof typeof hairstyles | 'curls';
  dress: string;
  seed?: number;
  /** Grown-out hair at the parting. */
  roots?: string;
  /** More and thinner strands for pictures that are kept as files. */
  fine?: number;
};

/**
 * A soft spot, strongest in the middle and gone at the rim. The gradient is measured on the
 * ellipse itself, so it needs no coordinates, but its id must be unique within the picture.
 */
const glow = (id: string, x: number, y: number, rx: number, ry: number, colour: string, opacity: number) =>
  `<radialGradient id="${id}"><stop stop-color="${colour}" stop-opacity="${opacity}"/><stop offset="1" stop-color="${colour}" stop-opacity="0"/></radialGradient><ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="url(#${id})"/>`;

/** A calm face turned to the left, eyes lowered. */
function face({ skin, hair }: Look) {
  // Shadows are the skin mixed towards a dark red, not towards black, so they follow the skin they
  // fall on.
  const shade = mix(skin, '#6a2420', 0.3);
  // Paler skin gets a stronger highlight: a brightness of 0.8 mixes in 0.38 of the light tone, one
  // of 0.3 about 0.2.
  const light = mix(skin, '#ffe4c8', 0.1 + 0.35 * brightness(skin));
  const lips = mix(skin, '#a8283f', 0.55);
  // Brows take half their colour from the hair and so change with the shade, while the lashes
  // below stay close to black.
  const brow = mix(hair, '#2a1712', 0.5);
  const lash = mix(hair, '#1c0f10', 0.85);
  return `
    ${linear('skin', [140, 200], [275, 290], [0, light], [0.35, skin], [1, mix(skin, shade, 0.55)])}
    <path d="M190 122C164 130 149 164 148 198C148 212 151 220 149 232C147 242 144 250 146 262C148 276 152 286 155 300C158 318 168 336 184 341C200 344 222 332 244 312C264 294 276 262 276 226C276 170 240 112 190 122Z" fill="url(#skin)"/>
    ${glow('cheek', 226, 274, 34, 24, '#d8505a', 0.28)}${glow('far', 155, 272, 12, 16, '#d8505a', 0.2)}
    ${glow('socket', 208, 232, 28, 16, shade, 0.45)}${glow('socket2', 160, 232, 13, 14, shade, 0.4)}
    ${glow('side', 188, 262, 12, 26, shade, 0.35)}${glow('chin', 186, 322, 18, 6, shade, 0.3)}
    ${glow('bridge', 170, 262, 7, 12, '#ffffff', 0.1 + 0.28 * brightness(skin))}
    <path d="M190 212C200 203 218 202 236 213C220 208 204 209 191 216Z" fill="${brow}"/>
    <path d="M170 212C164 205 156 205 150 212C156 209 163 210 169 216Z" fill="${brow}"/>
    <path d="M193 238C198 226 220 225 230 238C222 246 202 248 193 238Z" fill="${mix(skin, shade, 0.28)}"/>
    <path d="M170 238C166 228 155 228 151 237C155 245 166 246 170 238Z" fill="${mix(skin, shade, 0.2)}"/>
    <path d="M192 237.5C200 245 218 246 229 238L236 237C230 246 222 249.5 212 249.5C202 249.5 196 245 192 237.5Z" fill="${lash}"/>
    <path d="M171 237.5C166 243.5 157 244 151 237.5L148 239C152 246 157 247.5 161 247.5C166 247.5 170 243 171 237.5Z" fill="${lash}"/>
    <path d="M178 236C172 250 165 262 163 270C163 276 169 279 176 277C180 280 186 278 188 274" fill="none" stroke="${shade}" stroke-width="1.8" stroke-linecap="round" stroke-linejoin="round" opacity=".75"/>
    <path d="M160 301C165 296 170 293 174 296C180 292 190 296 201 301C188 303 172 303 160 301Z" fill="${mix(lips, '#4a0f1c', 0.25)}"/>
    <path d="M160 301C172 303 188 303 201 301C194 311 186 314 178 314C170 314 164 309 160 301Z" fill="${lips}"/>
    ${glow('lip', 175, 307, 8, 3, '#ffffff', 0.4)}`;
}

/**
 * Drawn for the bun alone. It comes after the face, so that it lies over the cheek's edge.
 */
const ear = (skin: string, shade: string) => `
    <path d="M264 236C270 222 286 224 285 242C284 258 276 272 266 270Z" fill="${mix(skin, shade, 0.35)}"/>
    <path d="M270 240C275 232 281 236 279 245C278 252 274 257 271 258" fill="none" stroke="${shade}" stroke-width="1.6" stroke-linecap="round" opacity=".6"/>
    ${linear('gold', [262, 276], [276, 296], [0, '#f6dc9a'], [1, '#b8863b'])}<circle cx="270" cy="283" r="8" fill="url(#gold)"/>`;

/** Head and shoulders without what is behind them, in 400 × 500. */
export function figure(look: Look) {
  const { skin, hair, dress, style, roots, seed = 1, fine = 1 } = look;
  // The same mixture as in face(), so that neck and ear share its shadows; change both together.
  const shade = mix(skin, '#6a2420', 0.3);
  // Turns a style's layers into locks. The values after the spread replace those of the layer.
  // More strands are made thinner in return: fine 2.5 gives 2.5 times the count at a width of 0.78
  // instead of 1.7, fine 0.6 fewer strands at about 2.6. The index goes into the id to keep the
  // gradients apart and into the seed to vary the layers.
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
  // Here fine changes the number of curls but not their size, which stays 9. The offset gives the
  // five clouds different seeds.
  const cloud = (middle: Point, reach: Point, count: number, offset: number) =>
    curls({ colour: hair, middle, reach, count: count * fine, size: 9, seed: seed + offset });
  // After scaling by 1.25 and moving by -60, the hem at y 520 lands at 590, well below a picture
  // 500 high, so no gap shows. A bun shifts the head 28 further left. Hair behind the head is
  // darkened to make it recede, except with a bun.
  return `
    <g transform="translate(${style === 'bun' ? -88 : -60} -60) scale(1.25)">
    ${style === 'curls' ? cloud([226, 206], [136, 132], 700, 0) : hairOf(hairstyles[style].behind, 'behind', style === 'bun' ? hair : mix(hair, '#0c0606', 0.4))}
    ${linear('neck', [200, 320], [240, 420], [0, mix(shade, '#4a1512', 0.2)], [0.45, mix(skin, shade, 0.5)], [1, skin])}
    <path d="M206 320C208 350 206 376 190 392C168 408 120 412 96 432L60 520H380L352 432C330 412 290 404 274 386C264 370 264 330 268 280Z" fill="url(#neck)"/>
    ${linear('dress', [80, 420], [340, 520], [0, mix(dress, '#ffffff', 0.14)], [1, mix(dress, '#1a0a16', 0.2)])}
    <path d="M30 520C40 460 76 436 116 424C150 452 260 456 318 418C352 430 380 460 388 520Z" fill="url(#dress)"/>
    ${face(look)}
    ${style === 'bun' ? ear(skin, shade) : ''}
    ${
      style === 'curls'
        ? cloud([218, 116], [88, 36], 170, 1) +
          cloud([308, 214], [42, 92], 240, 2) +
          cloud([146, 152], [20, 38], 50, 3) +
          cloud([262, 142], [22, 26], 40, 4)
        : hairOf(hairstyles[style].front, 'front', hair)
    }
    </g>`;
}

/**
 * The backdrop is required here, but figure doesn't read it, so a Portrait can be passed there as
 * it is.
 */
export type Portrait = Look & { backdrop: string };

/** The same before a soft backdrop. */
export const portrait = ({ backdrop, ...look }: Portrait) => `
  ${linear('back', [0, 0], [400, 500], [0, mix(backdrop, '#ffffff', 0.5)], [1, backdrop])}
  <rect width="400" height="500" fill="url(#back)"/>${figure(look)}`;
