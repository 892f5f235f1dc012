import type { Color } from './tintHair';
import { tintHair } from './tintHair';
import { lumaOf } from './tones';

const SIZE = 208;
const WALL: Color = [215, 220, 225];
const COPPER: Color = [160, 85, 45];
const BLONDE: Color = [220, 188, 140];

/** A head with strands of two brightnesses, above a shirt in the hair's own colour. */
function sitter(hair: Color, skin: Color) {
  const frame = { width: SIZE, height: SIZE, data: new Uint8ClampedArray(SIZE * SIZE * 4) };
  const person = { width: SIZE, height: SIZE, data: new Uint8ClampedArray(SIZE * SIZE) };
  for (let at = 0; at < SIZE * SIZE; at += 1) {
    const [x, y] = [at % SIZE, Math.floor(at / SIZE)];
    const isSkin =
      Math.hypot((x - 104) / 34, (y - 95) / 44) < 1 || (Math.abs(x - 104) < 18 && y > 95 && y <= 170);
    const isHair = Math.hypot(x - 104, y - 78) < 54 || y > 170;
    const color = isSkin ? skin : isHair ? hair.map((part) => part * (x % 4 < 2 ? 0.85 : 1.15)) : WALL;
    frame.data.set([...color, 255], at * 4);
    person.data[at] = isSkin || isHair ? 255 : 0;
  }
  return { frame, person };
}

const pixel = (data: Uint8ClampedArray, x: number, y: number) =>
  [...data.subarray((y * SIZE + x) * 4, (y * SIZE + x) * 4 + 3)] as Color;

it.each<{ name: string; hair: Color; skin: Color; shade: Color }>([
  { name: 'dark hair on light skin', hair: [50, 35, 28], skin: [240, 200, 175], shade: COPPER },
  { name: 'black hair on dark skin', hair: [28, 24, 22], skin: [125, 78, 50], shade: BLONDE },
  { name: 'blonde hair on light skin', hair: [200, 170, 115], skin: [240, 200, 180], shade: COPPER },
])('gives $name the shade with its strands, and leaves all else', ({ hair, skin, shade }) => {
  const { frame, person } = sitter(hair, skin);
  const tinted = tintHair(frame, person, shade);

  const [shadow, light] = [pixel(tinted, 104, 38), pixel(tinted, 106, 38)];
  expect(lumaOf(...light) - lumaOf(...shadow)).toBeGreaterThan(10);
  shade.forEach((part, at) => expect(Math.abs((shadow[at]! + light[at]!) / 2 - part)).toBeLessThan(25));
  for (const [x, y] of [
    [104, 95],
    [104, 58],
    [20, 40],
    [104, 195],
  ] as const) {
    expect(pixel(tinted, x, y)).toEqual(pixel(frame.data, x, y));
  }
});

it('tints nothing without a person in sight', () => {
  const { frame, person } = sitter([50, 35, 28], [240, 200, 175]);
  person.data.fill(0);
  expect(tintHair(frame, person, COPPER).every((part, at) => part === frame.data[at])).toBe(true);
});
