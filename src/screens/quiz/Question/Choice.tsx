import type { TouchableOpacityProps } from 'react-native';

import { TouchableOpacity } from '@/components/TouchableOpacity';
import { toggledBySpace } from '@/platform/spaceKey';

import type { AnswerProps } from './answerTypes';

/** One answer of several. Pressing the chosen one counts too: it moves the quiz on. */
export function Choice({ answer, onSetAnswer, ...look }: AnswerProps & TouchableOpacityProps) {
  const choose = () => onSetAnswer(answer);
  return (
    <TouchableOpacity
      role="radio"
      aria-checked={Boolean(answer._selected)}
      onPress={choose}
      {...toggledBySpace(choose)}
      {...look}
    />
  );
}
