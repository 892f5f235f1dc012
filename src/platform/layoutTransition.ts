import { LinearTransition } from 'react-native-reanimated';

/** For the `layout` of a view that grows, shrinks or is pushed along. */
export const layoutTransition: typeof LinearTransition | undefined = LinearTransition;
