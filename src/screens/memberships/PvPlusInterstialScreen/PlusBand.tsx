import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import {
  borderRadius,
  ColorAlpha,
  Colors,
  containerStyles,
  SCREEN_WIDTH,
  spacing,
} from '@/components/tokens';
import { strings } from '@/text/strings';

const texts = strings.PVPLUS_INTERSTITIAL;
const WHITE = Colors.uiColor1;

/** How far what follows lies over the band. */
const OVERLAP = spacing['2xl'];

export const PlusBand = ({ price }: { price: number }) => (
  <View style={styles.band}>
    <Text type="P0" color={WHITE} style={styles.lead}>
      {texts.title1}
    </Text>
    <Text type="H1" role="heading" color={WHITE}>
      {texts.title2}
    </Text>
    <View style={styles.plate}>
      <Text type="P3" color={WHITE}>
        {texts.subTitle1}
        <Text type="P3_B" color={WHITE}>{`$${price}`}</Text>
        {texts.subTitle2}
      </Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  band: {
    ...containerStyles.centerContainer,
    minHeight: 0.38 * SCREEN_WIDTH,
    paddingTop: spacing.lg,
    paddingBottom: OVERLAP + spacing.lg,
    marginBottom: -OVERLAP,
    backgroundColor: Colors.brandColor1,
  },
  lead: { fontSize: 20 },
  plate: {
    marginTop: spacing['4xs'],
    paddingHorizontal: spacing.sm,
    borderRadius: borderRadius.lg,
    backgroundColor: `${WHITE}${ColorAlpha[20]}`,
  },
});
