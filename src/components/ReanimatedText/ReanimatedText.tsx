import { useState } from 'react';

import type { TextProps } from '@/components/Text';
import { Text } from '@/components/Text';
import type { Motion } from '@/platform/motion';
import { onScriptThread, useMotionReaction } from '@/platform/motion';

type ReanimatedTextProps = Omit<TextProps, 'children'> & {
  motion: Motion;
  /** A worklet that words each of its values. */
  text: (value: number) => string;
};

/** Follows an animated text frame by frame; only this small text is drawn again, not its parent. */
export function ReanimatedText({ motion, text, ...rest }: ReanimatedTextProps) {
  const [shown, setShown] = useState('');
  useMotionReaction(motion, (value) => {
    'worklet';
    onScriptThread(setShown, text(value));
  });
  return <Text {...rest}>{shown}</Text>;
}
