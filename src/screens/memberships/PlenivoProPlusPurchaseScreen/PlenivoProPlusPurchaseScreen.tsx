import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { Button } from '@/components/Button';
import { ButtonWithDiscount } from '@/components/ButtonWithDiscount';
import { Loader } from '@/components/Loader';
import { Screen } from '@/components/Screen';
import { Separator } from '@/components/Separator';
import { Text } from '@/components/Text';
import { testIds } from '@/components/testIds';
import { Colors, spacing } from '@/components/tokens';
import { getProduct } from '@/data/requests/product';
import { featureFlagsSelector } from '@/data/selectors/settings';
import { productSelector } from '@/data/selectors/shop';
import type { RootState } from '@/data/store/state';
import { useOwnRequest } from '@/data/store/useOwnRequest';
import { useAnalytics } from '@/integrations/analytics';
import { go } from '@/navigation/go';
import type { ParametersOf } from '@/navigation/parameters';
import {
  PLENIVO_PRO_PLUS_LOCATION_SELECT_SCREEN,
  PLENIVO_PRO_PLUS_PURCHASE_SCREEN,
} from '@/navigation/routes';
import { useSetNavigationOptions } from '@/navigation/useSetNavigationOptions';
import { PLENIVO_PRO_PLUS } from '@/text/productConstants';
import { strings } from '@/text/strings';

import { DistanceModal } from './DistanceModal';
import { LocationSelector } from './LocationSelector';
import { OfferBanner } from './OfferBanner';
import { OfferPerks } from './OfferPerks';
import type { Offer } from './offer';
import { isFarAway, offerAt } from './offer';
import { useChosenSalon } from './useChosenSalon';
import { usePurchase } from './usePurchase';

const texts = strings.PLENIVO_PRO_PLUS_SUBSCRIPTION;
const ids = testIds.PURCHASE_PLENIVO_PRO_PLUS_SCREEN;
const PRODUCT_REQUEST = getProduct({ code: PLENIVO_PRO_PLUS.CODE });

/** Sells Pro+, by itself or as a step of a booking. */
export function PlenivoProPlusPurchaseScreen({
  route,
}: {
  route: { params?: ParametersOf<'PlenivoProPlusPurchase'> };
}) {
  const ofBooking = route.params?.selectedLocation;
  const { trackEvent } = useAnalytics();
  const { isPlenivoProEnabled } = useSelector(featureFlagsSelector);
  const { product } = useSelector((state: RootState) => productSelector(state, null, PLENIVO_PRO_PLUS.CODE));
  useOwnRequest(PRODUCT_REQUEST);
  const { salon, hasFailed, retry } = useChosenSalon(ofBooking);
  const { buy, decline, isPro, isRunning } = usePurchase(Boolean(ofBooking));
  const [isAskingDistance, setIsAskingDistance] = useState(false);

  const headerTitle = isPlenivoProEnabled ? texts.title : texts.evnTitle;
  useSetNavigationOptions(useMemo(() => ({ headerTitle }), [headerTitle]));

  const offer = offerAt(salon, product, new Date());
  const changeSalon = () => {
    go(PLENIVO_PRO_PLUS_LOCATION_SELECT_SCREEN, { intent: 'selectTRS' });
    trackEvent({ eventName: 'PLENIVO_PRO_PLUS_CHANGING_LOCATION' });
  };

  return (
    <Screen isScrollView screenId={PLENIVO_PRO_PLUS_PURCHASE_SCREEN} style={styles.screen}>
      <OfferBanner offer={offer} isPlain={!isPlenivoProEnabled} />
      <View style={styles.content}>
        <OfferPerks />
        <Separator containerStyle={styles.separator} />
        {salon ? (
          <LocationSelector
            selectedLocation={salon}
            isUpdatable={Boolean(ofBooking)}
            onUpdateTap={changeSalon}
          />
        ) : hasFailed ? (
          <>
            <Text textAlign="center">{strings.COMMON.error}</Text>
            <Button large secondary title={strings.ERROR_SCREEN.tryAgain} onPress={retry} />
          </>
        ) : (
          <Loader style={styles.loader} />
        )}
        <View>
          <ButtonWithDiscount
            title={isPro ? texts.UPGRADE : texts.CONTINUE.title}
            {...priceLine(offer)}
            testID={ids.continueWithMembership}
            disabled={!salon}
            loading={isRunning}
            onPress={() => salon && (isFarAway(salon) ? setIsAskingDistance(true) : buy(salon))}
          />
          {ofBooking && (
            <Button large inverseStyle title={texts.cancel} testID={ids.cancel} onPress={decline} />
          )}
        </View>
      </View>
      {isAskingDistance && salon && (
        <DistanceModal
          isLoading={isRunning}
          onContinue={() => buy(salon).then(() => setIsAskingDistance(false))}
          onClose={() => setIsAskingDistance(false)}
        />
      )}
    </Screen>
  );
}

function priceLine({ price, founding }: Offer) {
  if (price === undefined) return {};
  const monthly = strings.formatString(texts.CONTINUE.subtitle, price);
  return founding ? { subTitle: `$${founding.fullPrice} `, discounted: monthly } : { subTitle: monthly };
}

const styles = StyleSheet.create({
  screen: { backgroundColor: Colors.uiColor11 },
  content: { padding: spacing.lg, paddingBottom: spacing['4xl'], gap: spacing.lg },
  separator: { flex: 0 },
  loader: { height: 70 },
});
