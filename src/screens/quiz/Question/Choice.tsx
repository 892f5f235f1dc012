import type { TouchableOpacityProps } from 'react-native';

import { TouchableOpacity } from '@/components/TouchableOpacity';

import type { AnswerProps } from './answerTypes';

/** One answer of several. Pressing the chosen one counts too: it moves the quiz on. */
export function Choice({ answer, onSetAnswer, ...look }: AnswerProps & TouchableOpacityProps) {
  return (
    <TouchableOpacity
      role="radio"
      aria-checked={Boolean(answer._selected)}
      onPress={() => onSetAnswer(answer)}
      {...look}
    />
  );
}
