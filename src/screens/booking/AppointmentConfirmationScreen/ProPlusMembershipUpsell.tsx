/*
 * Renders the membership offer as a picture with a savings badge, an optional subtitle and a
 * button that puts the membership in the bag. The badge and button texts come with the offer as
 * templates into which amounts are set. After a press the button shows its loading state while the
 * request runs, and the bag opens only on success and while this screen is still focused.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button';
import { Image } from '@/components/Image';
import { Text } from '@/components/Text';
import { AppColors, borderRadius, Colors, spacing } from '@/components/tokens';
import type { ProPlusUpsellData } from '@/data/records/booking';
import { addToCart } from '@/data/requests/bag';
import { useAction } from '@/data/store/useAction';
import { useAnalytics } from '@/integrations/analytics';
import { go } from '@/navigation/go';
import { SHOPPING_BAG_SCREEN } from '@/navigation/routes';
import { formatPriceDecimals } from '@/text/prices';
import { PLENIVO_PRO_PLUS } from '@/text/productConstants';
import { strings } from '@/text/strings';

/**
 * An amount of 0 is filled in as an empty text, so the template doesn't speak of a zero price or
 * saving.
 */
const withAmount = (template: string, amount: number) =>
  strings.formatString(template, amount ? formatPriceDecimals(amount) : '');

/** Offers the membership after a booking, and leads to the bag with it. */
export function ProPlusMembershipUpsell({
  backgroundImage,
  title,
  subtitle,
  cta,
  price,
  savedTotal,
  locationId,
}: ProPlusUpsellData) {
  const navigation = useNavigation();
  const { run, isRunning } = useAction(addToCart);
  const { trackEvent } = useAnalytics();

  async function handleButtonPress() {
    // The button is still in sight while the bag opens.
    if (!navigation.isFocused()) return;
    const { ID, FREQ, QTY } = PLENIVO_PRO_PLUS;
    // The request starts before the event is tracked and its promise is awaited only afterwards,
    // so tracking doesn't wait for the answer.
    const adding = run({ productId: ID, subscription: FREQ, qty: QTY, locationId });
    trackEvent({ eventName: 'BOOKING_CONFIRMATION_PRO_PLUS_ADDED' });
    // Focus is checked again because the customer may have left during the request; opening the
    // bag then would pull her away from where she went.
    if ((await adding).status === 'SUCCESS' && navigation.isFocused()) go(SHOPPING_BAG_SCREEN);
  }

  return (
    <View style={styles.box}>
      <View style={StyleSheet.absoluteFill}>
        <Image source={{ uri: backgroundImage }} resizeMode="cover" style={styles.picture} />
      </View>
      <View style={styles.badge}>
        <Text type="P2_SLH_B" textAlign="center">
          {withAmount(title.toUpperCase(), savedTotal)}
        </Text>
      </View>
      {!!subtitle && (
        <Text type="P3_B" color={Colors.uiColor1} textAlign="center">
          {subtitle.toUpperCase()}
        </Text>
      )}
      <Button
        large
        title={withAmount(cta, price)}
        textType="P3_B_SLH"
        textStyle={styles.cta}
        loading={isRunning}
        onPress={handleButtonPress}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    gap: spacing.sm,
    padding: spacing.xl,
    borderRadius: borderRadius.md,
    overflow: 'hidden',
    // The white text can be read before the picture is there.
    backgroundColor: AppColors.brandColor,
  },
  picture: { width: '100%', height: '100%' },
  badge: {
    paddingHorizontal: spacing.sm,
    paddingVertical: spacing['5xs'],
    borderRadius: borderRadius['4xl'],
    backgroundColor: Colors.uiColor1,
  },
  cta: { textTransform: 'none' },
});
