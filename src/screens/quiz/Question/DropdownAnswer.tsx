/*
 * Offers the answers as a dropdown and passes the picked one on as a whole answer object. The
 * dropdown itself deals in strings, so values are converted on the way in and matched again on the
 * way out.
 */
import { Dropdown } from '@/components/Dropdown';
import { testIds } from '@/components/testIds';
import { removeHTMLTags } from '@/text/productTexts';
import { strings } from '@/text/strings';

import type { AnswersProps } from './answerTypes';

export function DropdownAnswer({ answers, onSetAnswer }: AnswersProps) {
  // Should several answers be marked, the last one is shown; with none marked the value is
  // undefined.
  const chosen = answers.findLast(({ _selected }) => _selected);
  return (
    <Dropdown
      disableError
      items={answers.map(({ text, value }) => ({ label: removeHTMLTags(text) ?? '', value: String(value) }))}
      value={chosen && String(chosen.value)}
      placeholder={{ label: strings.QUIZ_DROPDOWN_ANSWER.placeholder, value: null }}
      testID={testIds.selectFrequencyDropdown}
      accessibilityLabel={strings.QUIZ.frequencyDropdownAccessibilityLabel}
      onChange={(picked) => {
        // An answer with the value 3 is offered as "3" and found again by the same conversion. The
        // placeholder's null equals no string, so picking it sets no answer.
        const answer = answers.find(({ value }) => String(value) === picked);
        if (answer) onSetAnswer(answer);
      }}
    />
  );
}
