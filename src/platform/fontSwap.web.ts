export const SWAPS_FONTS = true;
