/*
 * Draws a small colored dot with its caption, so that the colors of the days can be read.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { ColorAlpha, Colors, containerStyles, spacing } from '@/components/tokens';
import { strings } from '@/text/strings';

/**
 * The keys also pick the caption from the strings, so a new entry needs a text under the same key.
 * Available and waitlistOnly share a color; the strike tells them apart.
 */
const DOT_COLORS = {
  active: Colors.ctaColor1,
  available: Colors.brandColor1,
  unavailable: `${Colors.brandColor3}${ColorAlpha[30]}`,
  waitlistOnly: Colors.brandColor1,
};

/** One entry of the legend of the days' looks. */
export const DayOfMonthCaptionView = ({ caption }: { caption: keyof typeof DOT_COLORS }) => (
  <View style={styles.entry}>
    <View style={[styles.dot, { backgroundColor: DOT_COLORS[caption] }]}>
      {caption === 'waitlistOnly' && <View style={styles.strike} />}
    </View>
    <Text type="P2_SLH">{strings.DAY_OF_MONTH_CAPTION_VIEW[caption]}</Text>
  </View>
);

const styles = StyleSheet.create({
  entry: { flexDirection: 'row', alignItems: 'center', gap: spacing['3xs'] },
  dot: { ...containerStyles.centerContainer, width: 8, height: 8, borderRadius: 4 },
  strike: {
    position: 'absolute',
    width: 2,
    height: 16,
    backgroundColor: Colors.black20,
    transform: [{ rotate: '45deg' }],
  },
});
