/*
 * Finds the hair in each picture sent to it, on a small mirrored copy that findHair gets together
 * with where a person is in it.
 */
import { findHair } from './findHair';
import { startPersonFinder } from './personFinder';
import { drawMirrored, newSheet, smallSizeOf } from './picture';
import { answerWith } from './thread';

const personFinder = startPersonFinder();
const sheet = newSheet();

answerWith(async ({ picture }) => {
  const findPerson = await personFinder;
  const size = smallSizeOf(picture);
  drawMirrored(sheet, picture, size);
  return findHair(sheet.getImageData(0, 0, size.width, size.height), await findPerson(sheet.canvas));
});
