/** Whether texts change to a font that arrives after them. */
export const SWAPS_FONTS = false;
