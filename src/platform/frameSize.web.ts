import type { ReactNode } from 'react';
import { useWindowDimensions } from 'react-native';

/**
 * Takes the place of the navigators' own (see `scripts/unusedParts.js`), with which each navigator has the page laid out to
 * measure itself, and then draws its header again. All that they want to know is whether the screen is wide or upright.
 */
export const useFrameSize = <Value>(select: (size: { width: number; height: number }) => Value) =>
  select(useWindowDimensions());

export const FrameSizeProvider = ({ render }: { render: (properties: object) => ReactNode }) => render({});
