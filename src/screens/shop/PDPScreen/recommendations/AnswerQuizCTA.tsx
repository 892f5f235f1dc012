import { StyleSheet } from 'react-native';

import { ArrowStick } from '@/assets/icons';
import { Image } from '@/components/Image';
import { Text } from '@/components/Text';
import { TouchableOpacity } from '@/components/TouchableOpacity';
import { testIds } from '@/components/testIds';
import { AppColors, Colors } from '@/components/tokens';
import { useNavigations } from '@/navigation/useNavigations';
import { strings } from '@/text/strings';

/** Invites to the color quiz, which finds the customer's shade. */
export function AnswerQuizCTA() {
  const { goToQuiz } = useNavigations();
  return (
    <TouchableOpacity
      role="button"
      testID={testIds.PDP_SCREEN.quizCTA}
      style={styles.row}
      onPress={() => goToQuiz()}
    >
      <Text style={styles.text}>{strings.PDP_SCREEN.recommendations.completeColorQuiz}</Text>
      <Image isLocalSvg source={ArrowStick} style={styles.arrow} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 19,
    padding: 16,
    marginBottom: 16,
    backgroundColor: AppColors.paleBlue,
  },
  text: { flex: 1 },
  arrow: { width: 24, height: 24, tintColor: Colors.textColor1 },
});
