import { useState } from 'react';
import type { SharedValue } from 'react-native-reanimated';
import { useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import type { TextProps } from '@/components/Text';
import { Text } from '@/components/Text';

type ReanimatedTextProps = Omit<TextProps, 'children'> & { text: SharedValue<string> };

/** Follows an animated text frame by frame; only this small text is drawn again, not its parent. */
export function ReanimatedText({ text, ...rest }: ReanimatedTextProps) {
  const [shown, setShown] = useState('');
  useAnimatedReaction(
    () => text.value,
    (value) => scheduleOnRN(setShown, value),
  );
  return <Text {...rest}>{shown}</Text>;
}
