/*
 * Offers the delivery intervals from the route's params as a grid of radio buttons, three to a
 * row. A press changes only local state; the confirm button in the header hands the current choice
 * to the caller's callback. The screen neither saves anything nor closes itself, so the callback
 * has to do both.
 */
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { HeaderButton } from '@/components/Header';
import { Screen } from '@/components/Screen';
import { Text } from '@/components/Text';
import { TouchableOpacity } from '@/components/TouchableOpacity';
import { testIds } from '@/components/testIds';
import { borderRadius, Colors, navigationStyles, responsiveValue, spacing } from '@/components/tokens';
import type { ScreenProps } from '@/navigation/parameters';
import { CHANGE_FREQUENCY_SCREEN } from '@/navigation/routes';
import { useSetNavigationOptions } from '@/navigation/useSetNavigationOptions';
import { strings } from '@/text/strings';

const texts = strings.CHANGE_FREQUENCY;
const ids = testIds.CHANGE_FREQUENCY_SCREEN;
/**
 * Tied to the cell width in the styles: change both together.
 */
const COLUMNS = 3;

/** Lets the customer choose the weeks between deliveries. What becomes of the choice is up to the caller. */
export function ChangeFrequencyScreen({ route: { params } }: ScreenProps<typeof CHANGE_FREQUENCY_SCREEN>) {
  const { frequency, frequencies, onFrequencySelected } = params;
  // The offered frequencies are compared with === as strings, so the current one is made a string
  // too; the number 8 would never match '8'. If it is not among those offered, no button is
  // marked, yet confirming still hands it over.
  const [chosen, setChosen] = useState(String(frequency));

  useSetNavigationOptions(
    useMemo(
      () => ({
        title: texts.headerTitle,
        headerTitleStyle: styles.title,
        // This closure holds the choice of its render, which is why the options are memoised on
        // it: without that dependency, confirm would go on sending the first one. Without a
        // callback the press does nothing.
        headerRight: () => (
          <HeaderButton
            withBoxStyle
            title={strings.CONFIRM}
            accessibilityHint={strings.CONFIRM}
            testID={ids.confirmButton}
            onPress={() => onFrequencySelected?.(chosen)}
          />
        ),
      }),
      [chosen, onFrequencySelected],
    ),
  );

  // Empty cells that fill the last row, since space-between would push two lone buttons to
  // opposite edges. Seven frequencies leave 1 over, so 2 are missing. Six leave 0, and the outer
  // remainder turns 3 into 0, which avoids a whole empty row.
  const missing = (COLUMNS - (frequencies.length % COLUMNS)) % COLUMNS;
  return (
    <Screen screenId={CHANGE_FREQUENCY_SCREEN} style={styles.screen}>
      <Text
        accessibilityLabel={texts.subtitleAccessibilityLabel}
        accessibilityHint={texts.subtitleAccessibilityHint}
      >
        {texts.subtitle}
      </Text>
      <View role="radiogroup" style={styles.grid}>
        {frequencies.map((weeks) => {
          const isChosen = weeks === chosen;
          const choose = () => setChosen(weeks);
          return (
            <TouchableOpacity
              key={weeks}
              role="radio"
              aria-checked={isChosen}
              hitSlop={4}
              testID={`${ids.frequencyButton}-${weeks}`}
              style={[styles.cell, styles.button, isChosen && styles.chosen]}
              onPress={choose}
            >
              <Text type="H3" color={isChosen ? Colors.uiColor1 : Colors.brandColor1}>
                {weeks} {texts.weeks}
              </Text>
            </TouchableOpacity>
          );
        })}
        {Array.from({ length: missing }, (_, index) => (
          <View key={`empty-${index}`} style={styles.cell} />
        ))}
      </View>
    </Screen>
  );
}

/**
 * Three cells of 31.3% take 93.9% of the row, and the rest becomes the two gaps between them. The
 * fillers use the cell style alone, so they take up width but show no border.
 */
const styles = StyleSheet.create({
  // Beside the button there is little room.
  title: { ...navigationStyles.headerTitleStyle, fontSize: responsiveValue({ sm: 13, md: 16, lg: 16 }) },
  screen: { padding: spacing.lg, gap: spacing.lg, backgroundColor: Colors.uiColor11 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: spacing['2xs'] },
  cell: { width: '31.3%' },
  button: {
    paddingVertical: 9,
    alignItems: 'center',
    borderWidth: 2,
    borderRadius: borderRadius.sm,
    borderColor: Colors.brandColor1,
  },
  chosen: { backgroundColor: Colors.brandColor1 },
});
