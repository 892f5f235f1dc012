import { mix, picture, seedOf } from './drawing';
import type { Portrait } from './portrait';
import { figure, portrait } from './portrait';
import { hairColour } from './shades';

const SKINS = ['#f3d3be', '#f0c9b0', '#e5b592', '#d39a72', '#a9714e', '#8a5638'] as const;
const DRESSES = ['#53284f', '#f4ece4', '#8c3b56', '#d3a04c', '#6d7f76', '#2f2a3a'] as const;
const BACKDROPS = ['#e9d3d6', '#c9b3c6', '#e6d9c8', '#e3cbb8', '#cfd3cb', '#dcc9da'] as const;
const SHADES = ['6RC', '3N', '9N', '2N', '5NN', '4RV', '8G', '10P', '7C', '5R'] as const;

const one = <Item>(list: readonly Item[], number: number) => list[number % list.length]!;

/** A face for each name. */
export function lookOf(name: string): Portrait {
  const seed = seedOf(name);
  const skin = one(SKINS, seed);
  return {
    skin,
    // Deep skin with light hair would look like a wig.
    hair: hairColour(one(skin < '#b' ? ['2N', '3N', '4RV', '1N'] : SHADES, seed >>> 3)),
    style: skin < '#b' && seed % 3 ? 'curls' : one(['long', 'bob', 'bun', 'long'] as const, seed >>> 5),
    dress: one(DRESSES, seed >>> 7),
    backdrop: one(BACKDROPS, seed >>> 9),
    seed: seed % 97,
    fine: 0.6,
  };
}

export const portraitOf = (name: string) => picture(400, 500, portrait(lookOf(name)));

/** The same without a backdrop, and with room above her head. */
export const figureOf = (name: string) =>
  picture(400, 500, `<g transform="translate(54 100) scale(.74 .68)">${figure(lookOf(name))}</g>`);

/** The same head twice: grown-out roots and tired lengths, then fresh colour. */
export function treated(shade: string, isAfter: boolean) {
  const colour = hairColour(shade);
  const seed = seedOf(shade);
  return picture(
    375,
    500,
    portrait({
      ...lookOf(`customer ${shade}`),
      skin: one(SKINS.slice(0, 4), seed),
      style: one(['long', 'bob', 'long'] as const, seed >>> 2),
      backdrop: isAfter ? '#ead6dc' : '#d9d6d3',
      hair: isAfter ? colour : mix(colour, '#8f857b', 0.42),
      roots: isAfter ? undefined : '#b9b2aa',
    }),
  );
}

/** A shade as it looks worn. */
export const worn = (shade: string) =>
  picture(
    380,
    380,
    `<g transform="translate(-20 -36)">${portrait({
      ...lookOf(shade),
      skin: one(SKINS.slice(0, 4), seedOf(shade)),
      style: 'long',
      hair: hairColour(shade),
    })}</g>`,
  );

/** The same head in every shade, so that two of them differ in nothing else. */
export const compared = (shade: string) =>
  picture(
    400,
    450,
    portrait({
      skin: SKINS[2],
      hair: hairColour(shade),
      style: 'long',
      dress: DRESSES[1],
      backdrop: BACKDROPS[0],
      fine: 0.6,
    }),
  );
