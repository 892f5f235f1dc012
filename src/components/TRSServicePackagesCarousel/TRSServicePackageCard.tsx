/*
 * Shows a prepaid package with its date, its name, three counts and one button. The status steers
 * the date line and the button: a consumed package has no date, and a consumed or expired one
 * offers to buy again where the others offer to book. The card's height is fixed and also attached
 * to the component, so the carousel knows it before rendering.
 */
import { StyleSheet, View } from 'react-native';

import { BoxView } from '@/components/BoxView';
import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { Colors, containerStyles, spacing } from '@/components/tokens';
import type { TRSServicePackageListItem } from '@/data/records/salon';
import { formatDate } from '@/text/dates';
import { strings } from '@/text/strings';

const texts = strings.TRS_SERVICE_PACKAGE_CARD;
const HEIGHT = 148;

type TRSServicePackageCardProps = TRSServicePackageListItem & {
  /**
   * Called when the package is neither consumed nor expired; otherwise the same button calls
   * `onBuyAgainTap`.
   */
  onBookTap: () => void;
  onBuyAgainTap: () => void;
};

export function TRSServicePackageCard({
  name,
  total,
  remaining,
  expiresAt,
  status,
  onBookTap,
  onBuyAgainTap,
}: TRSServicePackageCardProps) {
  // Picks the title and the handler of the button together, so they can't disagree.
  const isSpent = status === 'consumed' || status === 'expired';
  // The used count is derived: a total of 10 with 3 remaining shows 7 used. The date line changes
  // its wording once the package has expired.
  return (
    <BoxView noPadding backgroundColor={Colors.uiColor12}>
      <View style={styles.card}>
        <View>
          {status !== 'consumed' && (
            <Text type="P3">
              {strings.formatString(
                status === 'expired' ? texts.expiredAt : texts.expirationDate,
                formatDate(expiresAt, 'MONTH_DAY_ORDINAL_FORMAT'),
              )}
            </Text>
          )}
          <Text type="H2" color={Colors.textColor2} numberOfLines={1}>
            {name}
          </Text>
        </View>
        <View style={styles.row}>
          <View style={styles.numbers}>
            <NumericValueView value={total} caption={texts.total} />
            <NumericValueView value={total - remaining} caption={texts.used} />
            <NumericValueView value={remaining} caption={texts.remaining} foregroundColor="ctaColor1" />
          </View>
          <Button
            title={isSpent ? texts.buyAgainBtn : texts.bookButton}
            style={styles.button}
            onPress={isSpent ? onBuyAgainTap : onBookTap}
          />
        </View>
      </View>
    </BoxView>
  );
}
// The carousel reads this as its item height. It comes from the same constant as the card's style,
// so changing `HEIGHT` keeps both in step.
TRSServicePackageCard.height = HEIGHT;

interface NumericValueViewProps {
  value: number;
  caption: string;
  /**
   * A key of `Colors`, not a colour value. It colours number and caption alike.
   */
  foregroundColor?: keyof typeof Colors;
}

/**
 * `accessible` joins the number and its caption into one element, so a screen reader doesn't stop
 * at a bare number.
 */
function NumericValueView({ value, caption, foregroundColor = 'textColor3' }: NumericValueViewProps) {
  return (
    <View accessible style={styles.number}>
      <Text type="H2_B" color={Colors[foregroundColor]}>
        {value}
      </Text>
      <Text type="LABEL" color={Colors[foregroundColor]} style={styles.caption}>
        {caption}
      </Text>
    </View>
  );
}

/**
 * The height includes the padding, and `space-between` pushes name and numbers to the two ends of
 * what is left. Without side padding the button title has the full 88 to itself.
 */
const styles = StyleSheet.create({
  card: { height: HEIGHT, padding: spacing.xl, justifyContent: 'space-between' },
  row: containerStyles.centerSpacedRowContainer,
  numbers: { flexDirection: 'row', gap: spacing['2xl'] },
  number: { alignItems: 'center', gap: spacing['2xs'] },
  caption: { textTransform: 'uppercase' },
  button: { width: 88, paddingHorizontal: 0 },
});
