import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button';
import { Card } from '@/components/Card';
import { Text } from '@/components/Text';
import { testIds } from '@/components/testIds';
import { Colors, spacing } from '@/components/tokens';
import type { HairProfileInfo } from '@/data/api/operations/customer';
import type { AnalyticsEvent } from '@/integrations/analytics';
import { useAnalytics } from '@/integrations/analytics';
import { useNavigations } from '@/navigation/useNavigations';
import { strings } from '@/text/strings';

import { hairAnswers } from './hairAnswers';

const texts = strings.DASHBOARD;

/** What the customer told the color quiz, or an invitation to take it. */
export function QuizResults({ quizAnswers, quizStarted, quizComplete }: HairProfileInfo) {
  const { goToQuiz, onSeeQuizResults } = useNavigations();
  const { trackEvent } = useAnalytics();
  const tracked = (eventName: AnalyticsEvent, move: () => void) => () => {
    trackEvent({ eventName });
    move();
  };

  return (
    <View
      role="group"
      testID={testIds.DASHBOARD_COLOR_QUIZ.component}
      accessibilityLabel={texts.quizResultsTitle}
      accessibilityHint={texts.quizResultsTitle}
      style={styles.section}
    >
      <Text type="H2" role="heading" testID={testIds.DASHBOARD_COLOR_QUIZ.title}>
        {texts.quizResultsTitle}
      </Text>
      {quizStarted ? (
        <Card noShadow style={styles.panel}>
          <View style={styles.answers}>
            {hairAnswers(quizAnswers ?? undefined).map((answer) => (
              <QuizItem key={answer.title} {...answer} />
            ))}
          </View>
          <Button
            large
            title={texts.seePerfectShade}
            accessibilityLabel={texts.seePerfectShadeAccessibilityLabel}
            accessibilityHint={texts.seePerfectShadeAccessibilityLabel}
            disabled={!quizComplete}
            onPress={tracked('PROFILE_VIEW_BEST_MATCH', onSeeQuizResults)}
          />
          <Button
            large
            secondary
            title={texts.editColorQuiz}
            accessibilityLabel={texts.editColorQuizAccessibilityLabel}
            accessibilityHint={texts.editColorQuizAccessibilityHint}
            onPress={tracked('PROFILE_EDIT_QUIZ', goToQuiz)}
          />
        </Card>
      ) : (
        <Card noShadow style={[styles.panel, styles.empty]}>
          <Text type="H3" textAlign="center" color={Colors.brandColor3}>
            {texts.quizResultsEmptyState.title}
          </Text>
          <Text textAlign="center" style={styles.invitation}>
            {texts.quizResultsEmptyState.text}
          </Text>
          <Button
            large
            title={texts.completeColorQuiz}
            accessibilityLabel={texts.completeColorQuiz}
            accessibilityHint={texts.completeColorQuizAccessibilityHint}
            onPress={tracked('PROFILE_START_QUIZ', goToQuiz)}
          />
        </Card>
      )}
    </View>
  );
}

const QuizItem = ({ title, text }: { title: string; text: string }) => (
  <View style={styles.item}>
    <Text type="H3" color={Colors.brandColor3}>
      {title}
    </Text>
    <Text>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  section: { gap: spacing.lg, paddingHorizontal: spacing.lg, paddingBottom: spacing['2xl'] },
  panel: { gap: spacing['2xs'] },
  empty: { paddingTop: 30 },
  invitation: { marginBottom: spacing.lg },
  answers: { flexDirection: 'row', flexWrap: 'wrap', rowGap: spacing['2xl'], marginBottom: spacing.lg },
  item: { width: '50%', gap: spacing['4xs'], paddingRight: spacing['2xs'] },
});
