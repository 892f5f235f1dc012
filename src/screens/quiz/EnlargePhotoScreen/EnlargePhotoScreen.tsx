/*
 * Shows one swatch with its text and puts a close and a select button in the header. The answer
 * and its handler arrive as route parameters from the list of swatches, so selecting here has the
 * same effect as pressing the swatch there. The header options are memoised and change only with
 * the navigation object, the answer or the handler.
 */
import { useMemo } from 'react';
import { StyleSheet } from 'react-native';

import { CloseButton, HeaderButton } from '@/components/Header';
import { Html } from '@/components/Html';
import { Screen } from '@/components/Screen';
import { Colors, spacing, textStyles } from '@/components/tokens';
import type { ScreenProps } from '@/navigation/parameters';
import { ENLARGE_PHOTO_SCREEN } from '@/navigation/routes';
import { useSetNavigationOptions } from '@/navigation/useSetNavigationOptions';
import { strings } from '@/text/strings';

import { SwatchPicture } from '../Question/SwatchPicture';

const texts = strings.QUIZ_SWATCH_ANSWER;

/** One swatch as large as the screen allows. */
export function EnlargePhotoScreen({
  route: { params },
  navigation,
}: ScreenProps<typeof ENLARGE_PHOTO_SCREEN>) {
  const { answer, onSetAnswer } = params;

  useSetNavigationOptions(
    useMemo(
      () => ({
        title: texts.enlargePhotoScreenTitle,
        headerLeft: () => (
          <CloseButton accessibilityHint={strings.COMMON.closeModal} onPress={navigation.goBack} />
        ),
        headerRight: () => (
          <HeaderButton
            title={texts.select}
            accessibilityHint={texts.select}
            onPress={() => {
              // Leaves first and answers second, because an answer can move the quiz on, and what
              // it sets off should not start from this screen.
              navigation.goBack();
              onSetAnswer?.(answer);
            }}
          />
        ),
      }),
      [navigation, answer, onSetAnswer],
    ),
  );

  return (
    <Screen screenId={ENLARGE_PHOTO_SCREEN} style={styles.screen}>
      <Html html={`<p>${answer.text}</p>`} tagsStyles={TAGS} />
      <SwatchPicture answer={answer} style={styles.picture} />
    </Screen>
  );
}

/**
 * Answer texts are HTML: a span inside the paragraph stands out as an uppercase heading.
 */
const TAGS = {
  p: { ...textStyles.P1, lineHeight: 28 },
  span: { ...textStyles.H2, textTransform: 'uppercase' },
} as const;

const styles = StyleSheet.create({
  screen: {
    paddingTop: spacing['2xl'],
    paddingHorizontal: spacing.lg,
    paddingBottom: spacing['9xl'],
    gap: spacing.lg,
    backgroundColor: Colors.uiColor1,
  },
  picture: { flex: 1 },
});
