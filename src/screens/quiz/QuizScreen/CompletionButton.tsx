import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button';
import { Colors, spacing } from '@/components/tokens';
import { useSingleRun } from '@/data/store/useSingleRun';
import { useDYEvent } from '@/integrations/personalisation';
import { strings } from '@/text/strings';

import type { QuizController } from '../engine/QuizController';
import { signalChange } from '../runningQuiz';

export function CompletionButton({ engine }: { engine: QuizController }) {
  const { text, _disabled } = engine.quiz.completionButton ?? {};
  const { trackDYEvent } = useDYEvent();
  // The engine waits for the last answers to be saved, and tells by itself how that ended.
  const finish = useSingleRun<void, void>(async () => {
    trackDYEvent({ name: 'colorAdvisorComplete' });
    await engine.finishQuiz();
    signalChange();
    return { status: 'SUCCESS', result: undefined };
  });

  return (
    <View style={styles.bar}>
      <Button
        large
        title={text}
        accessibilityLabel={text}
        accessibilityHint={strings.QUIZ.completionButtonHint}
        disabled={_disabled}
        loading={finish.isRunning}
        onPress={finish.run}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { padding: spacing.lg, borderTopWidth: 1, borderTopColor: Colors.uiColor4 },
});
