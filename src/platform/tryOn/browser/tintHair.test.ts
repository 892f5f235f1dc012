/*
 * Checks how hair is found, tinted and followed, on drawn sitters instead of photographs. A sitter
 * comes with its own person mask, so findHair runs without the model, and its result feeds
 * tintHair or movementOf as it does between the two workers. Single pixels of known material then
 * show what has changed.
 */
import { findHair } from './findHair';
import { movementOf } from './movementOf';
import { tintHair } from './tintHair';
import type { Color } from './tones';
import { lumaOf } from './tones';

const SIZE = 192;
const WALL: Color = [215, 220, 225];
const COPPER: Color = [160, 85, 45];
const BLONDE: Color = [220, 188, 140];

/** A head with strands of two brightnesses, above a shirt in the hair's own colour. */
function sitter(hair: Color, skin: Color, { right, down } = { right: 0, down: 0 }) {
  const frame = { width: SIZE, height: SIZE, data: new Uint8ClampedArray(SIZE * SIZE * 4) };
  const person = new Float32Array(SIZE * SIZE);
  for (let at = 0; at < SIZE * SIZE; at += 1) {
    // Taking the shift off each pixel's place moves the whole sitter by that much, shirt included.
    const [x, y] = [(at % SIZE) - right, Math.floor(at / SIZE) - down];
    // Skin is asked for before hair, since the hair's circle also covers most of the face.
    const isSkin =
      Math.hypot((x - 96) / 34, (y - 90) / 44) < 1 || (Math.abs(x - 96) < 18 && y > 90 && y <= 160);
    const isHair = Math.hypot(x - 96, y - 73) < 54 || y > 160;
    // Strands are two columns wide: a part of 50 becomes 42.5 in one and 57.5 in the next.
    const color = isSkin ? skin : isHair ? hair.map((part) => part * (x % 4 < 2 ? 0.85 : 1.15)) : WALL;
    frame.data.set([...color, 255], at * 4);
    person[at] = isSkin || isHair ? 1 : 0;
  }
  return { frame, person };
}

/** In the shade beside the hair. The head then looks so large that its cheeks are sought on a striped collar too. */
function raiseHand({ frame, person }: ReturnType<typeof sitter>) {
  for (let at = 0; at < SIZE * SIZE; at += 1) {
    const [x, y] = [at % SIZE, Math.floor(at / SIZE)];
    const isHand = x > 140 && y > 40;
    if (!isHand && (Math.abs(x - 96) >= 18 || y <= 120)) continue;
    frame.data.set(isHand ? [145, 120, 105] : x % 4 ? [60, 60, 110] : WALL, at * 4);
    person[at] = 1;
  }
}

it.each<{ name: string; hair: Color; skin: Color; shade: Color }>([
  { name: 'dark hair on light skin', hair: [50, 35, 28], skin: [240, 200, 175], shade: COPPER },
  { name: 'black hair on dark skin', hair: [28, 24, 22], skin: [125, 78, 50], shade: BLONDE },
  { name: 'blonde hair on light skin', hair: [200, 170, 115], skin: [240, 200, 180], shade: COPPER },
])('gives $name the shade with its strands, and leaves all else', ({ hair, skin, shade }) => {
  const { frame, person } = sitter(hair, skin);
  const found = findHair(frame, person)!;
  const pixel = (x: number, y: number) =>
    [...frame.data.subarray((y * SIZE + x) * 4, (y * SIZE + x) * 4 + 3)] as Color;
  // Copies, taken before the tint. The shirt has the hair's colour, so only its place can keep it
  // from the shade.
  const own = { face: pixel(96, 90), brow: pixel(96, 53), wall: pixel(20, 40), shirt: pixel(96, 185) };

  const area = {
    width: found.width,
    height: found.height,
    data: new Uint8ClampedArray(found.width * found.height * 4),
  };
  // Where each row of the hair's box starts in the frame's bytes, for cutting the box out and
  // putting it back.
  const rows = Array.from({ length: found.height }, (_, row) => ((row + found.top) * SIZE + found.left) * 4);
  rows.forEach((at, row) =>
    area.data.set(frame.data.subarray(at, at + found.width * 4), row * found.width * 4),
  );
  tintHair(area, found, shade);
  rows.forEach((at, row) =>
    frame.data.set(area.data.subarray(row * found.width * 4, (row + 1) * found.width * 4), at),
  );

  // Neighbouring strands above the forehead: column 96 is a dark one, 98 a light one. Their mean
  // has to come near the shade, while a gap between them has to remain.
  const [shadow, light] = [pixel(96, 33), pixel(98, 33)];
  expect(lumaOf(...light) - lumaOf(...shadow)).toBeGreaterThan(10);
  shade.forEach((part, at) => expect(Math.abs((shadow[at]! + light[at]!) / 2 - part)).toBeLessThan(25));
  expect({ face: pixel(96, 90), brow: pixel(96, 53), wall: pixel(20, 40), shirt: pixel(96, 185) }).toEqual(
    own,
  );
});

it.each<{ name: string; hair?: Color; down?: number; isPersonInSight?: boolean; hasHand?: boolean }>([
  { name: 'without a person in sight', isPersonInSight: false },
  { name: 'where the face looks like the hair', hair: [235, 196, 172] },
  { name: 'above a forehead that fills the picture', down: -38 },
  { name: 'where a hand beside it would have the face tinted too', hasHand: true },
])('finds no hair $name', ({ hair = [50, 35, 28], down = 0, isPersonInSight = true, hasHand }) => {
  // Moved up by 38, the hair's circle starts 19 rows above the picture and the forehead at about
  // row 8.
  const { frame, person } = sitter(hair, [240, 200, 175], { right: 0, down });
  if (!isPersonInSight) person.fill(0);
  if (hasHand) raiseHand({ frame, person });
  expect(findHair(frame, person)).toBeUndefined();
});

it.each([
  { right: 0, down: 0 },
  { right: 9, down: -4 },
  { right: -31, down: 7 },
])('follows a head that moves by $right and $down', (movement) => {
  const { frame, person } = sitter([50, 35, 28], [240, 200, 175]);
  const now = sitter([50, 35, 28], [240, 200, 175], movement).frame;
  // The wide search goes in steps of 4, so 9, -31 and 7 are met only by the single steps after it,
  // such as 8 and then 1.
  expect(movementOf(findHair(frame, person)!, now)).toEqual(movement);
});

it('loses a head that is gone', () => {
  const { frame, person } = sitter([50, 35, 28], [240, 200, 175]);
  const hair = findHair(frame, person)!;
  // Overwrites the frame once the hair was found in it. On even grey, no shift within the picture
  // makes dark hair match.
  expect(movementOf(hair, { ...frame, data: frame.data.fill(215) })).toBeUndefined();
});
