/**
 * Named steps for distances and radii. A name can differ between them: md is 14 here, 10 there.
 */
export const spacing = {
  none: 0,
  px: 1,
  '5xs': 2,
  '4xs': 4,
  '3xs': 6,
  '2xs': 8,
  xs: 10,
  sm: 12,
  md: 14,
  lg: 16,
  xl: 20,
  '2xl': 24,
  '3xl': 28,
  '4xl': 32,
  '5xl': 36,
  '6xl': 40,
  '7xl': 44,
  '8xl': 48,
  '9xl': 56,
} as const;

export const borderRadius = { sm: 5, md: 10, lg: 16, xl: 22, '4xl': 32 } as const;
