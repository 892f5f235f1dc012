import { ScrollView, StyleSheet, View } from 'react-native';

import { ArrowIcon } from '@/assets/icons';
import { Image } from '@/components/Image';
import { Text } from '@/components/Text';
import { TouchableOpacity } from '@/components/TouchableOpacity';
import { Colors, spacing } from '@/components/tokens';
import { removeHTMLTags } from '@/text/productTexts';
import { strings } from '@/text/strings';

import type { Question } from '../engine/questions';

interface QuestionSummariesProps {
  questions: Question[];
  onOpen: (question: Question) => void;
}

/** A row for each question, with the answers that were chosen. */
export const QuestionSummaries = ({ questions, onOpen }: QuestionSummariesProps) => (
  <ScrollView contentContainerStyle={styles.list}>
    {questions.map((question) => (
      <QuestionSummary key={question._key} question={question} onPress={() => onOpen(question)} />
    ))}
  </ScrollView>
);

function QuestionSummary({ question, onPress }: { question: Question; onPress: () => void }) {
  const chosen = question.answers
    .filter(({ _selected }) => _selected)
    .map(({ text }) => removeHTMLTags(text));
  const isOpen = chosen.length === 0;
  return (
    <TouchableOpacity role="button" style={styles.row} onPress={onPress}>
      <Text type="P2_B" style={styles.title}>
        {removeHTMLTags(question.shortText ?? question.text)}
      </Text>
      <View style={styles.answers}>
        {(isOpen ? [strings.QUIZ.addAResponse] : chosen).map((text, place) => (
          <Text key={place} type="P2" textAlign="right" color={isOpen ? Colors.ctaColor1 : Colors.textColor3}>
            {text}
          </Text>
        ))}
      </View>
      <Image
        aria-hidden
        isLocalSvg
        source={ArrowIcon}
        style={[styles.arrow, { tintColor: isOpen ? Colors.ctaColor1 : Colors.textColor1 }]}
      />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: spacing.lg },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.lg,
    minHeight: 56,
    paddingVertical: spacing.sm,
    borderBottomWidth: 1,
    borderBottomColor: Colors.uiColor4,
  },
  title: { flex: 1 },
  answers: { flex: 1, gap: spacing['4xs'] },
  arrow: { width: 18, height: 18 },
});
