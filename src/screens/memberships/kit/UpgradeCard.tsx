/*
 * Draws a card that compares Pro with Pro+ in a small table and ends in two buttons, one to switch
 * and one to learn more. Presses go straight to the parent's callbacks; the card itself only
 * watches whether an add-to-cart request is loading and locks both buttons meanwhile. The isRaised
 * flag picks between two looks, which differ in the shadow, the buttons' size and the style of the
 * second button.
 */
import { StyleSheet, View } from 'react-native';

import { svgIcons } from '@/assets/svgIcons';
import { Button } from '@/components/Button';
import { Card } from '@/components/Card';
import { Image } from '@/components/Image';
import { Text } from '@/components/Text';
import { Colors, spacing } from '@/components/tokens';
import { addToCart } from '@/data/requests/bag';
import { useLoading } from '@/data/store/requestStatus';
import { strings } from '@/text/strings';

import { TierIcon } from './TierIcon';

const texts = strings.UPGRADE_CARD;

interface UpgradeCardProps {
  /** What Pro+ costs more. */
  upgradePrice: number;
  /** Among the shadowed cards of the older dashboard, and with their smaller buttons. */
  isRaised?: boolean;
  /**
   * The card puts nothing into the bag itself; that is left to the caller.
   */
  onUpgradeTap: () => void;
  onLearnMoreTap: () => void;
}

/** Shows a Pro member what she misses. */
export function UpgradeCard({
  upgradePrice,
  isRaised = false,
  onUpgradeTap,
  onLearnMoreTap,
}: UpgradeCardProps) {
  // Both buttons spread this, so they match in size and lock together. The loading state is asked
  // for by request, not by card, so an add begun elsewhere locks them too.
  const button = {
    large: !isRaised,
    disabled: useLoading(addToCart),
    style: styles.button,
    textStyle: styles.centred,
  };
  // Each row gets a cross under Pro and a check under Pro+, whatever its label, so the upgrades in
  // the texts may name only what Pro lacks and Pro+ has. The labels are React keys as well and
  // must differ.
  return (
    <Card noShadow={!isRaised} style={styles.card}>
      <TierIcon icon={svgIcons.PRO_PLUS} size={36} />
      <Text type="P3_B" role="heading" textAlign="center">
        {texts.title}
      </Text>
      <Text type="P2_SLH" color={Colors.textColor2} textAlign="center">
        {strings.formatString(texts.message, upgradePrice)}
      </Text>
      <View style={[styles.row, styles.head]}>
        <Text type="P2_B" color={Colors.textColor4} style={[styles.cell, styles.centred]}>
          {texts.pro}
        </Text>
        <Text type="P2_B" color={Colors.ctaColor1} style={[styles.cell, styles.centred]}>
          {texts.proPlus}
        </Text>
      </View>
      {Object.values(texts.upgrades).map((label) => (
        <View key={label} style={styles.row}>
          <Text type="P2" style={styles.label}>
            {label}
          </Text>
          <View style={styles.cell}>
            <Image isLocalSvg source={svgIcons.CANCEL} style={styles.cross} />
          </View>
          <View style={styles.cell}>
            <Image isLocalSvg source={svgIcons.CHECK} style={styles.check} />
          </View>
        </View>
      ))}
      <View style={styles.buttons}>
        <Button {...button} title={texts.buttons.switch} onPress={onUpgradeTap} />
        <Button
          {...button}
          secondary={!isRaised}
          inverseStyle={isRaised}
          title={texts.buttons.learnMore}
          onPress={onLearnMoreTap}
        />
      </View>
    </Card>
  );
}

/**
 * The head row has no label, so flex-end pushes its two cells to the right edge. In the other rows
 * the label fills the rest, which leaves the cells the same 38 + 38 = 76 on the right and keeps
 * the columns in line.
 */
const styles = StyleSheet.create({
  card: { padding: spacing.xl, gap: spacing['2xs'] },
  row: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    alignItems: 'center',
    paddingVertical: spacing['4xs'],
  },
  head: { borderBottomWidth: 1, borderColor: Colors.uiColor5 },
  label: { flex: 1 },
  cell: { width: 38, alignItems: 'center' },
  centred: { textAlign: 'center' },
  cross: { width: 10, height: 10, tintColor: Colors.uiColor6 },
  check: { width: 14, height: 14, tintColor: Colors.ctaColor1 },
  buttons: { flexDirection: 'row', gap: spacing['2xs'], marginTop: spacing['2xs'] },
  button: { flex: 1, marginTop: 0, paddingHorizontal: spacing['4xs'] },
});
