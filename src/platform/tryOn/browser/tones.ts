export type Color = [red: number, green: number, blue: number];

export const lumaOf = (red: number, green: number, blue: number) => 0.3 * red + 0.59 * green + 0.11 * blue;

/** Rises from 0 at `from` to 1 at `to`. */
export const ramp = (value: number, from: number, to: number) =>
  Math.min(1, Math.max(0, (value - from) / (to - from)));

/** A colour taken apart so that light and shadow change only its first number. */
export type Tone = [lightness: number, redness: number, yellowness: number];

/** Keeps a camera's noise in the dark from counting as colour. */
const DARK = 24;

/** Scaled so that a distance of 1 is about where two tones stop being the same material. */
export function toneOf(red: number, green: number, blue: number): Tone {
  const luma = lumaOf(red, green, blue) + DARK;
  return [Math.log(luma) / 0.5, (red - green) / luma / 0.11, (green - blue) / luma / 0.11];
}

export function distanceTo(palette: Tone[], other: Tone) {
  let least = Infinity;
  for (const tone of palette) {
    least = Math.min(
      least,
      (tone[0] - other[0]) ** 2 + (tone[1] - other[1]) ** 2 + (tone[2] - other[2]) ** 2,
    );
  }
  return Math.sqrt(least);
}

export const median = (values: number[]) => values.sort((one, other) => one - other)[values.length >> 1]!;

/** What is typical of the samples' shadow, middle and light. Medians, so that strays among them don't count. */
export function paletteOf(samples: Tone[]): Tone[] {
  const sorted = [...samples].sort((one, other) => one[0] - other[0]);
  const third = sorted.length / 3;
  if (third < 1) return [];
  return [0, 1, 2].map((band) => {
    const tones = sorted.slice(band * third, (band + 1) * third);
    return [0, 1, 2].map((part) => median(tones.map((tone) => tone[part]!))) as Tone;
  });
}
