/*
 * Shows the referral offer with the customer's link in one of two layouts, chosen by the
 * purchaseFlow parameter. After a purchase the header has a logo and no back button, the terms
 * follow the steps, and a footer below the scrolling part offers sharing or more shopping.
 * Otherwise the share button and the terms scroll with the rest. In both layouts useReferral
 * supplies the link and what the presses do.
 */
import type { StackNavigationOptions } from '@react-navigation/stack';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button';
import { Footer } from '@/components/Footer';
import { HeaderLogoTitle } from '@/components/Header';
import { Loader } from '@/components/Loader';
import { Screen } from '@/components/Screen';
import { Text } from '@/components/Text';
import { TouchableOpacity } from '@/components/TouchableOpacity';
import { borderRadius, Colors, spacing } from '@/components/tokens';
import { go } from '@/navigation/go';
import type { ScreenProps } from '@/navigation/parameters';
import { REFERRAL_SCREEN, SHOP_SCREEN } from '@/navigation/routes';
import { useSetNavigationOptions } from '@/navigation/useSetNavigationOptions';
import { strings } from '@/text/strings';

import { ReferralOffer } from './ReferralOffer';
import { useReferral } from './useReferral';

const texts = strings.REFERRAL_SCREEN;
/**
 * Both sets of header options live outside the component, so renders of the same layout hand the
 * hook the same object.
 */
const PLAIN: StackNavigationOptions = {};
const AFTER_PURCHASE: StackNavigationOptions = {
  headerTitle: () => <HeaderLogoTitle />,
  // A headerLeft that renders nothing takes the place of the default back button.
  headerLeft: () => null,
};

export function ReferralScreen({ route }: ScreenProps<typeof REFERRAL_SCREEN>) {
  // The parameters may be absent altogether, which gives the plain layout.
  const isAfterPurchase = Boolean(route.params?.purchaseFlow);
  useSetNavigationOptions(isAfterPurchase ? AFTER_PURCHASE : PLAIN);
  const { isLoading, link, shareTitle, shareLink, copyLink, openTerms } = useReferral();

  // This return has to stay below the hooks, since React needs them to run in the same order
  // whether or not the link is loading.
  if (isLoading) return <Loader fullScreen />;

  // Built once and placed in one of two spots: as a child of the offer after a purchase, or else
  // under the share button. Its style and text size change with the spot.
  const terms = (
    <TouchableOpacity
      role="link"
      hitSlop={spacing.sm}
      style={isAfterPurchase ? styles.termsBelowSteps : styles.terms}
      onPress={openTerms}
    >
      <Text type={isAfterPurchase ? 'P2' : 'P1'} color={Colors.ctaColor1}>
        {texts.termsAndConditions}
      </Text>
    </TouchableOpacity>
  );

  // Without a link the box is empty, but the buttons stay pressable, because their handlers then
  // ask for the link again.
  return (
    <Screen screenId={REFERRAL_SCREEN}>
      <ScrollView contentContainerStyle={styles.content}>
        <ReferralOffer>{isAfterPurchase && terms}</ReferralOffer>
        <View style={styles.linkBox}>
          <Text type="P2_SLH_B" selectable allowFontScaling={false} style={styles.link}>
            {link}
          </Text>
          <Button secondary title={texts.copy} style={styles.copy} onPress={copyLink} />
        </View>
        {!isAfterPurchase && (
          <>
            <Button large title={shareTitle || texts.shareNow} onPress={shareLink} />
            {terms}
          </>
        )}
      </ScrollView>
      {isAfterPurchase && (
        <Footer style={styles.footer}>
          <Button
            large
            title={texts.shareNow}
            accessibilityLabel={texts.shareNowAccessibilityLabel}
            accessibilityHint={texts.shareNowAccessibilityHint}
            onPress={shareLink}
          />
          <Button
            large
            secondary
            title={texts.keepShopping}
            accessibilityLabel={texts.keepShoppingAccessibilityLabel}
            accessibilityHint={texts.keepShoppingAccessibilityHint}
            onPress={() => go(SHOP_SCREEN, { purchaseMade: true })}
          />
        </Footer>
      )}
    </Screen>
  );
}

/**
 * Spread first in the styles that use it, so that linkBox can put its own borderColor over this
 * one.
 */
const outlined = { borderWidth: 3, borderColor: Colors.ctaColor2, borderRadius: borderRadius.md };

const styles = StyleSheet.create({
  content: { padding: spacing.lg, paddingTop: spacing['4xl'] },
  linkBox: {
    ...outlined,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    marginTop: spacing['6xl'],
    marginBottom: spacing['2xl'],
    padding: spacing.xs,
    paddingLeft: spacing.lg,
    borderColor: Colors.uiColor10,
    backgroundColor: Colors.uiColor1,
  },
  link: { flex: 1, minWidth: 0 },
  copy: { ...outlined, width: 75, height: 50, alignSelf: 'center' },
  terms: { alignSelf: 'center', marginTop: 25, marginBottom: spacing.xs },
  termsBelowSteps: { alignSelf: 'flex-start', marginTop: spacing.sm, marginLeft: 42 },
  footer: { gap: spacing.sm, paddingBottom: spacing.lg },
});
