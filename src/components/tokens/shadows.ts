/*
 * Card shadows of two blurs in one translucent colour, #34343433.
 */
import { ColorAlpha, Colors } from './colors';

const color = `${Colors.textColor1}${ColorAlpha[20]}`;

export const cardShadow = { boxShadow: `0px 2px 8px ${color}` };
export const cardShadowSm = { boxShadow: `0px 2px 4px ${color}` };
