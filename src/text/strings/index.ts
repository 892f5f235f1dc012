import { common } from './common';

export const strings = { ...common };
