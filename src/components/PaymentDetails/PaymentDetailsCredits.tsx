/*
 * Draws the rewards balance with its apply or remove action and reports the state the customer
 * wants. It keeps no state of its own: the owner passes in whether the balance is applied, and a
 * tap only calls back, so the card changes once new props arrive. In read-only mode the same card
 * appears without the action.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';

import { svgIcons } from '@/assets/svgIcons';
import { Card } from '@/components/Card';
import { Image } from '@/components/Image';
import { Text } from '@/components/Text';
import { TouchableOpacity } from '@/components/TouchableOpacity';
import { Colors, spacing } from '@/components/tokens';
import { useAnalytics } from '@/integrations/analytics';
import { formatPrice } from '@/text/prices';
import { strings } from '@/text/strings';

const texts = strings.CART_CREDITS;

interface PaymentDetailsCreditsProps {
  /** The balance is applied. */
  useCredits?: boolean | null;
  /**
   * Null or undefined is shown as a balance of 0.
   */
  creditsBalance?: number | null;
  /**
   * Gets the wanted state, not the present one: true asks to apply the balance, false to remove
   * it.
   */
  onTap?: (useCredits: boolean) => void;
  isReadOnly?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

/** The rewards balance. The whole card is the button that applies or removes it. */
export function PaymentDetailsCredits({
  useCredits: isApplied,
  creditsBalance,
  onTap,
  isReadOnly = false,
  containerStyle,
}: PaymentDetailsCreditsProps) {
  const { trackEvent } = useAnalytics();
  const toggle = () => {
    // Tracked only when the balance is being applied; removing it sends no event.
    if (!isApplied) trackEvent({ eventName: 'USE_CREDITS_CART_CLICKED' });
    // An `isApplied` of null or undefined counts as not applied, so the first tap hands over true.
    onTap?.(!isApplied);
  };

  // Built once and wrapped below in one of two ways, so both modes look alike except for the
  // action word.
  const card = (
    <Card
      noShadow
      backgroundColor={isApplied ? Colors.uiColor11 : Colors.uiColor1}
      borderColor={isApplied ? Colors.ctaColor1 : Colors.uiColor5}
      style={styles.card}
    >
      <Image isLocalSvg source={svgIcons.DOLLAR} style={styles.icon} />
      <View style={styles.texts}>
        <Text type="P3_SLH">{texts.title}</Text>
        <Text type="H2">{formatPrice(creditsBalance ?? 0)}</Text>
      </View>
      {!isReadOnly && (
        <Text type="H3" color={Colors.ctaColor2}>
          {isApplied ? texts.remove : texts.apply}
        </Text>
      )}
    </Card>
  );
  // A plain view in read-only mode keeps the card from being announced as a button or reacting to
  // touch. `containerStyle` goes on the outer element in both cases, so the spacing stays the
  // same.
  return isReadOnly ? (
    <View style={containerStyle}>{card}</View>
  ) : (
    <TouchableOpacity role="button" onPress={toggle} style={containerStyle}>
      {card}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    paddingVertical: spacing.sm,
    paddingHorizontal: spacing.lg,
  },
  icon: { width: 36, height: 36, tintColor: Colors.ctaColor1 },
  texts: { flex: 1, gap: spacing['5xs'] },
});
