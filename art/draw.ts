/*
 * Renders the drawings to image files from the command line, with one renderer shared by the four
 * lists and closed after the last. Paths are relative, so it must run from the project's root.
 */
import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';

import { bundleOptions } from './bundleOptions';
import type { Drawing } from './manifest';
import { icons, launcher, scenes, vectors } from './manifest';
import { renderer } from './render';

/** Writes the pictures of the app and of the local back end: all, or those whose name contains one of the given words. */
async function main(words: string[]) {
  const { render, close } = await renderer();
  const write = async (
    list: Record<string, Drawing>,
    folder: string,
    scale: number,
    type: 'png' | 'webp',
  ) => {
    for (const [name, { size, draw }] of Object.entries(list)) {
      // A word matches anywhere in a name: "blonde" picks "blonde-2x". No words means no filter.
      if (words.length && !words.some((word) => name.includes(word))) continue;
      const file = `${folder}${name}.${type}`;
      // A name may itself contain folders, so the folder is taken from the whole path.
      mkdirSync(dirname(file), { recursive: true });
      // Sizes are in units of the drawing: 70 by 70 at scale 3 becomes 210 by 210 pixels.
      writeFileSync(file, await render(draw(), [size[0] * scale, size[1] * scale], type));
      console.log(file);
    }
  };
  await write(icons, 'src/assets/icons/', 3, 'png');
  await write(scenes, 'src/assets/', 2, 'webp');
  await write(launcher, 'src/assets/launcher/', 1, 'png');
  await write(bundleOptions, 'backend/site/images/', 3, 'png');
  await close();
  // These are SVG text already and need no renderer.
  for (const [name, svg] of Object.entries(vectors))
    writeFileSync(`src/assets/icons/${name}.svg`, `${svg}\n`);
}

void main(process.argv.slice(2));
