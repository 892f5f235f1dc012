/*
 * Shows an optional extra tube as a radio button that can be toggled. The parent owns the state,
 * and one text supplies both the question and the offer below it.
 */
import { StyleSheet, View } from 'react-native';

import { RadioButton } from '@/components/RadioButton';
import { Text } from '@/components/Text';
import { Colors, spacing } from '@/components/tokens';

interface ExtraTubeProps {
  /** A question and, after its mark, the offer. */
  text: string;
  isAdded: boolean;
  onToggle: () => void;
}

export function ExtraTube({ text, isAdded, onToggle }: ExtraTubeProps) {
  // The first group ends with the first question mark, the second before the next one. "Long hair?
  // Add one" gives "Long hair?" and " Add one". Without a mark the whole text is the question.
  const [, question = '', offer = ''] = /^([^?]*\??)([^?]*)/.exec(text) ?? [];
  return (
    <View style={styles.row}>
      <RadioButton active={isAdded} label={question} onValueChange={onToggle}>
        <View style={styles.texts}>
          <Text type="H3" style={styles.question}>
            {question}
          </Text>
          {!!offer && <Text type="P2">{offer.trim()}</Text>}
        </View>
      </RadioButton>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    paddingHorizontal: spacing.lg,
    paddingVertical: spacing['3xs'],
    borderTopWidth: 1,
    borderColor: Colors.uiColor5,
    backgroundColor: Colors.uiColor1,
  },
  texts: { flex: 1, gap: spacing['4xs'] },
  question: { textTransform: 'uppercase' },
});
