/*
 * Wraps its children in a view with the given padding.
 */
import type { PropsWithChildren } from 'react';
import { View } from 'react-native';

type PaddingProps = PropsWithChildren<{
  all?: number;
  horizontal?: number;
  vertical?: number;
  left?: number;
  right?: number;
  top?: number;
  bottom?: number;
}>;

export function Padding({ all, horizontal, vertical, left, right, top, bottom, children }: PaddingProps) {
  // Sides left out stay undefined and set nothing. The narrower key wins: `all` 16 with `left` 0
  // pads every side but the left.
  const style = {
    padding: all,
    paddingHorizontal: horizontal,
    paddingVertical: vertical,
    paddingLeft: left,
    paddingRight: right,
    paddingTop: top,
    paddingBottom: bottom,
  };
  return <View style={style}>{children}</View>;
}
