import { navigationStyles, responsiveValue } from '@/components/tokens';

/** For a header whose title would run into its button on the narrowest phones. */
export const longTitleStyle = [
  navigationStyles.headerTitleStyle,
  responsiveValue({ sm: { fontSize: 13 }, md: null, lg: null }),
];
