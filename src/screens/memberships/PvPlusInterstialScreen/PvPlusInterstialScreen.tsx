import { useCallback, useMemo } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button';
import { ErrorScreen } from '@/components/ErrorScreen';
import { Footer } from '@/components/Footer';
import { HeaderBackButton } from '@/components/Header';
import { Loader } from '@/components/Loader';
import { Screen } from '@/components/Screen';
import { useShowToast } from '@/components/Toast';
import { Colors, spacing } from '@/components/tokens';
import { addToCart } from '@/data/requests/bag';
import { setShowPvPlusInterstitial } from '@/data/requests/shop';
import { useAppDispatch } from '@/data/store/hooks';
import { useAction } from '@/data/store/useAction';
import { useSingleRun } from '@/data/store/useSingleRun';
import { useAnalytics } from '@/integrations/analytics';
import { goBack, goInstead } from '@/navigation/go';
import type { ScreenProps } from '@/navigation/parameters';
import { CROSS_SELL_SCREEN, PURCHASE_PANEL_SCREEN, PVPLUS_INTERSTITIAL_SCREEN } from '@/navigation/routes';
import { useSetNavigationOptions } from '@/navigation/useSetNavigationOptions';
import { useViewEvent } from '@/navigation/useViewEvent';
import { useHardwareBack } from '@/platform/hardwareBack';
import { toastTypes } from '@/text/constants';
import { PVM } from '@/text/productConstants';
import { strings } from '@/text/strings';

import { PerkTable } from './PerkTable';
import { PlusBand } from './PlusBand';
import { usePlusOffer } from './usePlusOffer';

const texts = strings.PVPLUS_INTERSTITIAL;

/** Offers Plus right after a product went into the bag. */
export function PvPlusInterstialScreen({
  route,
  navigation,
}: ScreenProps<typeof PVPLUS_INTERSTITIAL_SCREEN>) {
  const { ppScreenParams, xsellParams } = route.params ?? {};
  const dispatch = useAppDispatch();
  const { showToast } = useShowToast();
  const { trackEvent } = useAnalytics();
  const { rows, price, isLoading, failure, retry } = usePlusOffer();
  useViewEvent('PURCHASE_FLOW_MEMBERSHIP_MODAL_VIEWED');

  const backToPanel = useCallback(
    () => (ppScreenParams ? goInstead(PURCHASE_PANEL_SCREEN, ppScreenParams) : goBack()),
    [ppScreenParams],
  );
  useHardwareBack(backToPanel);
  useSetNavigationOptions(
    useMemo(() => ({ headerLeft: () => <HeaderBackButton onPress={backToPanel} /> }), [backToPanel]),
  );

  const goOn = () => {
    dispatch(setShowPvPlusInterstitial(false));
    if (!navigation.isFocused()) return;
    if (xsellParams) goInstead(CROSS_SELL_SCREEN, xsellParams);
    else goBack();
  };
  const skip = () => {
    trackEvent({ eventName: 'PURCHASE_FLOW_SKIPPED_MEMBERSHIP' });
    goOn();
  };
  const add = useAction(addToCart);
  const join = useSingleRun(async (_: void) => {
    trackEvent({ eventName: 'PURCHASE_FLOW_ADDED_MEMBERSHIP' });
    const outcome = await add.run({
      productId: PVM.ID,
      subscription: PVM.FREQ,
      qty: PVM.QTY,
      isBuyNow: true,
    });
    if (outcome.status === 'SUCCESS') {
      goOn();
      showToast({ message: texts.successMsg, type: toastTypes.SUCCESS, overlayHeaderArea: true });
    }
    return outcome;
  });

  if (isLoading || join.isRunning) return <Loader fullScreen />;
  if (failure) return <ErrorScreen hasRetryButton error={failure.error} onRetry={retry} />;
  const { subTitle, ...continueTexts } = texts.continueWithMembership;
  return (
    <Screen screenId={PVPLUS_INTERSTITIAL_SCREEN} style={styles.screen}>
      <ScrollView style={styles.page}>
        <PlusBand price={price} />
        <View style={styles.table}>
          <PerkTable rows={rows} price={price} />
        </View>
      </ScrollView>
      <Footer style={styles.footer}>
        <Button
          large
          textType="P2_B"
          {...continueTexts}
          subTitle={strings.formatString(subTitle, price)}
          onPress={join.run}
        />
        <Button large secondary textType="P2_B" {...texts.maybeLater} onPress={skip} />
      </Footer>
    </Screen>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: Colors.uiColor1 },
  page: { backgroundColor: Colors.uiColor11 },
  table: { paddingHorizontal: spacing.lg, paddingBottom: spacing.lg },
  footer: { gap: spacing['2xs'], paddingBottom: spacing.lg },
});
