/*
 * Shows a package as a low card for picking: its name, a line with the remaining and total counts,
 * and a select button. It reads neither status nor expiry date, so the caller has to filter the
 * list beforehand. Like the larger card, it carries its fixed height as a property for the
 * carousel.
 */
import { StyleSheet, View } from 'react-native';

import { BoxView } from '@/components/BoxView';
import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { Colors, spacing } from '@/components/tokens';
import type { TRSServicePackageListItem } from '@/data/records/salon';
import { pluralize, strings } from '@/text/strings';

const texts = strings.TRS_SERVICE_PACKAGE_CARD_COMPACT;
const HEIGHT = 88;

type TRSServicePackageCardCompactProps = TRSServicePackageListItem & { onTap: () => void };

export function TRSServicePackageCardCompact({
  name,
  remaining,
  total,
  onTap,
}: TRSServicePackageCardCompactProps) {
  // The coloured count is a text nested in another, so both parts wrap as one paragraph of at most
  // two lines. The explicit `{' '}` keeps them apart, as JSX drops a space at a line break.
  return (
    <BoxView noPadding backgroundColor={Colors.uiColor12}>
      <View style={styles.card}>
        <View style={styles.texts}>
          <Text type="P3_B" color={Colors.textColor2} numberOfLines={1} style={styles.name}>
            {name}
          </Text>
          <Text type="P3_B_SLH" numberOfLines={2}>
            <Text type="P3_B_SLH" color={Colors.ctaColor1}>
              {strings.formatString(pluralize(remaining, texts.remainingHighlight), remaining)}
            </Text>{' '}
            {strings.formatString(texts.total, total)}
          </Text>
        </View>
        <Button title={strings.COMMON.select} style={styles.button} onPress={onTap} />
      </View>
    </BoxView>
  );
}
// Has to match the height in the style, hence the shared constant.
TRSServicePackageCardCompact.height = HEIGHT;

/**
 * `texts` takes the width that the button leaves, so a long name is cut off instead of pushing the
 * button out.
 */
const styles = StyleSheet.create({
  card: {
    height: HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing['2xs'],
    paddingHorizontal: spacing.lg,
  },
  texts: { flex: 1 },
  name: { textTransform: 'uppercase' },
  button: { alignSelf: 'center' },
});
