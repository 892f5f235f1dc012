import { FadeInDown, FadeInUp } from 'react-native-reanimated';

/** In milliseconds. */
export const animDuration = { xShort: 100, short: 200, medium: 400, long: 1000 } as const;

export const animations = {
  fadeInUp: FadeInUp.duration(animDuration.medium),
  fadeInDown: FadeInDown.duration(animDuration.medium),
};
