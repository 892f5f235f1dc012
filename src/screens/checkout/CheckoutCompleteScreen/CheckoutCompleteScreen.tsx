/*
 * Shows the confirmation of an order just placed: thanks, its number, the founder's message, the
 * lines and the amounts. useConfirmation supplies the order along with the loading and error
 * states, and the summaries below take their data from that one record. Two buttons lead on: one,
 * at the end of the scrolled content, to this order's details by its id, the other, outside that
 * content, to the referral screen.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import checkoutComplete from '@/assets/images/checkoutComplete.webp';
import { Button } from '@/components/Button';
import { ErrorScreen } from '@/components/ErrorScreen';
import { Image } from '@/components/Image';
import { Loader } from '@/components/Loader';
import { ScreenBottomSection } from '@/components/ScreenBottomSection';
import { Text } from '@/components/Text';
import { borderRadius, Colors, containerStyles, spacing } from '@/components/tokens';
import { go } from '@/navigation/go';
import { CHECKOUT_COMPLETE_SCREEN, ORDER_DETAILS_SCREEN, REFERRAL_SCREEN } from '@/navigation/routes';
import { strings } from '@/text/strings';

import { FounderMessage } from './FounderMessage';
import { MoneySummary } from './MoneySummary';
import { OrderSummary } from './OrderSummary';
import { useConfirmation } from './useConfirmation';

const texts = strings.CHECKOUT.completeCheckout;

export function CheckoutCompleteScreen() {
  // Called before either early return, so that the hooks inside run in the same order at each
  // render.
  const { confirmation, isLoading, error, retry } = useConfirmation();
  // This check has to come first. isLoading is also true when the order holds a membership and the
  // buyer is being sent on; with the confirmation tested first, this page would flash up before
  // she leaves.
  if (isLoading) return <Loader fullScreen />;
  // Also reached when the request succeeded but the stored record has no id, since useConfirmation
  // then gives no confirmation.
  if (!confirmation) return <ErrorScreen error={error} onRetry={retry} />;

  // From here on only the id is certain. Missing items become an empty list and MoneySummary
  // leaves out the amounts it lacks, so an order with nothing but a number still makes a page.
  return (
    <SafeAreaView
      edges={['top']}
      testID={CHECKOUT_COMPLETE_SCREEN}
      accessibilityLabel={CHECKOUT_COMPLETE_SCREEN}
      accessibilityHint={CHECKOUT_COMPLETE_SCREEN}
      style={styles.screen}
    >
      <ScrollView contentContainerStyle={styles.content}>
        <Image source={checkoutComplete} resizeMode="contain" style={styles.picture} />
        <View style={styles.thanks}>
          <Text type="H3_KAPRA" role="heading" color={Colors.brandColor1} textAlign="center">
            {texts.thankYou}
          </Text>
          <Text type="P3_SLH" textAlign="center">
            {texts.emailConfirmation}
          </Text>
        </View>
        <View
          role="group"
          accessibilityLabel={texts.confirmationNumberSectionLabel}
          accessibilityHint={texts.confirmationNumberSectionLabel}
          style={styles.number}
        >
          <Text type="P3">{texts.confirmationNumber}</Text>
          <Text type="H2_B" selectable color={Colors.brandColor3}>
            {confirmation.id}
          </Text>
        </View>
        <FounderMessage />
        <OrderSummary items={confirmation.items ?? []} />
        <MoneySummary confirmation={confirmation} />
        <Button
          large
          secondary
          title={texts.editMyOrder}
          accessibilityLabel={texts.editMyOrderAccessibilityLabel}
          accessibilityHint={texts.editMyOrderAccessibilityHint}
          onPress={() => go(ORDER_DETAILS_SCREEN, { orderId: confirmation.id })}
        />
      </ScrollView>
      <ScreenBottomSection>
        <Button
          large
          title={texts.continue}
          accessibilityLabel={texts.continueAccessibilityLabel}
          accessibilityHint={texts.continueAccessibilityHint}
          onPress={() => go(REFERRAL_SCREEN, { purchaseFlow: true })}
        />
      </ScreenBottomSection>
    </SafeAreaView>
  );
}

/**
 * The screen fills the height, which leaves the scrolled part to give way to the bottom section.
 * The number's box has a minimum height, not a fixed one, so that enlarged text can stretch it.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.uiColor1 },
  content: { padding: spacing['2xl'], gap: spacing['2xl'] },
  picture: { width: '100%', height: 160 },
  thanks: { gap: spacing['2xs'] },
  number: {
    ...containerStyles.centerContainer,
    minHeight: 88,
    borderRadius: borderRadius.md,
    backgroundColor: Colors.uiColor11,
  },
});
