import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';

import { picture } from './drawing';

const { resolve } = createRequire(__filename);

/** The shapes of an icon of `@phosphor-icons/core` or `simple-icons`, or of our own in the same manner. */
const shapes = (file: string) => {
  const svg = readFileSync(file.startsWith('.') ? file : resolve(file), 'utf8');
  const [, box] = svg.match(/viewBox="([^"]+)"/)!;
  const inner = svg.replace(/<title>.*?<\/title>/, '').match(/<svg[^>]*>([\s\S]*)<\/svg>/)![1]!;
  const paint = svg.match(/<svg[^>]*(stroke="currentColor"[^>]*)>/)?.[1];
  return { box: box!.split(' ').map(Number), inner, paint };
};

/** One icon in one colour, fitted into a square. */
export function icon(file: string, size: number, colour: string) {
  return picture(size, size, iconAt(file, 0, 0, size, colour));
}

export function iconAt(file: string, x: number, y: number, size: number, colour: string) {
  const { box, inner, paint } = shapes(file);
  const attributes = paint ? paint.replaceAll('currentColor', colour) : `fill="${colour}"`;
  return `<g transform="translate(${x} ${y}) scale(${size / box[2]!})" ${attributes}>${inner.replaceAll('currentColor', colour)}</g>`;
}
