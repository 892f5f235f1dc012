import { Buttons } from './Buttons';
import { Typography } from './Typography';

/** One entry a group of samples. */
export const samples = { Buttons, Typography };
