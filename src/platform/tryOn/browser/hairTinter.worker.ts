/*
 * Answers with the picture mirrored at the asked scale, its hair tinted if both hair and colour
 * are given. The hair was found in an earlier small picture, so its movement is sought at that
 * size, then scaled up to the sheet.
 */
import type { Hair } from './findHair';
import { movementOf } from './movementOf';
import type { Picture } from './picture';
import { drawMirrored, newSheet, scaled, smallSizeOf } from './picture';
import { answerWith } from './thread';
import { tintHair } from './tintHair';
import type { Color } from './tones';

export interface TintQuestion {
  picture: Picture;
  /** Of the answer, by the picture's. */
  scale: number;
  hair?: Hair;
  color?: Color;
  sparesLeftHalf?: boolean;
}

const sheet = newSheet();
const small = newSheet();

answerWith(({ picture, scale, hair, color, sparesLeftHalf }: TintQuestion) => {
  drawMirrored(sheet, picture, scaled(picture, scale));
  if (hair && color) {
    const { width, height } = Object.assign(small.canvas, smallSizeOf(picture));
    small.drawImage(sheet.canvas, 0, 0, width, height);
    const movement = movementOf(hair, small.getImageData(0, 0, width, height));
    if (!movement) return undefined;
    const ratio = sheet.canvas.width / width;
    const left = Math.round((hair.left + movement.right) * ratio);
    const top = Math.round((hair.top + movement.down) * ratio);
    const pixels = sheet.getImageData(
      left,
      top,
      Math.round(hair.width * ratio),
      Math.round(hair.height * ratio),
    );
    tintHair(pixels, hair, color);
    // Counted from the box's own left edge, as putImageData wants it: on a sheet 720 wide with the
    // box at 200, its first 160 columns stay untinted.
    const spared = sparesLeftHalf ? Math.max(0, sheet.canvas.width / 2 - left) : 0;
    sheet.putImageData(pixels, left, top, spared, 0, pixels.width, pixels.height);
  }
  return sheet.canvas.transferToImageBitmap();
});
