import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';

import { Button } from '@/components/Button';
import { PlaceholderView } from '@/components/PlaceholderView';
import { Scaffold } from '@/components/Screen';
import { ScreenBottomSection } from '@/components/ScreenBottomSection';
import { Colors } from '@/components/tokens';
import { useTryHairColorData } from '@/data/queries/tryOn';
import type { TryHairColorProduct } from '@/data/records/tryOn';
import type { RootState } from '@/data/store/state';
import { useAnalytics } from '@/integrations/analytics';
import { useDYEvent } from '@/integrations/personalisation';
import { go, goBack, goBackThen } from '@/navigation/go';
import type { ScreenProps } from '@/navigation/parameters';
import { SEE_ALL_PRODUCTS_TYPE_SCREEN } from '@/navigation/routes';
import { useNavigations } from '@/navigation/useNavigations';
import { productTypes } from '@/text/constants';
import { strings } from '@/text/strings';

import { ShadePicker } from './ShadePicker';
import { TryHairColorPlaygroundView } from './TryHairColorPlaygroundView';

/** Shades held against a reference shade, on the customer's own hair or side by side. */
export function TryHairColorScreen({ route, navigation }: ScreenProps<'TryHairColorScreen'>) {
  const { originalProductCode, onHairColorSelect } = route.params ?? {};
  const { data, isError } = useTryHairColorData({ originalProductCode });
  const [selected, setSelected] = useState<TryHairColorProduct>();
  const hasProductList = useSelector((state: RootState) => state.shop.productsByType.length > 0);
  const { goToColorPDP } = useNavigations();
  useTracking(selected?.code);

  // A second press comes while the screen slides away.
  const close = () => navigation.isFocused() && goBack();
  const choose = () => {
    if (!selected || !navigation.isFocused()) return;
    if (!onHairColorSelect) return goBackThen(() => goToColorPDP(selected, false));
    onHairColorSelect(selected);
    close();
  };
  const seeAllColors = () => {
    const list = hasProductList ? {} : { productType: productTypes.COLOR_KIT };
    if (navigation.isFocused()) goBackThen(() => go(SEE_ALL_PRODUCTS_TYPE_SCREEN, list));
  };

  return (
    <Scaffold screenId="TRY_HAIR_COLOR_SCREEN">
      {isError && (
        <PlaceholderView
          backgroundColor={Colors.uiColor1}
          retryBtnText={strings.COMMON.goBack}
          onRetryTap={close}
        />
      )}
      {data && !isError && (
        <>
          <ScrollView bounces={false} contentContainerStyle={styles.content}>
            <TryHairColorPlaygroundView original={data.originalProduct} selected={selected} />
            <ShadePicker {...data} selected={selected} onSelect={setSelected} onSeeAll={seeAllColors} />
          </ScrollView>
          <ScreenBottomSection>
            <Button
              large
              title={strings.TRY_HAIR_COLOR_SCREEN.chooseShade}
              disabled={!selected}
              onPress={choose}
            />
          </ScreenBottomSection>
        </>
      )}
    </Scaffold>
  );
}

function useTracking(selectedProductCode: string | undefined) {
  const { trackEvent } = useAnalytics();
  const { trackDYEvent } = useDYEvent();
  const trackOpening = useEffectEvent(() => trackEvent({ eventName: 'TRY_IT_ON' }));
  useEffect(() => void trackOpening(), []);
  useEffect(() => {
    if (selectedProductCode) trackDYEvent({ name: 'virtualTryOn', properties: { selectedProductCode } });
  }, [selectedProductCode, trackDYEvent]);
}

const styles = StyleSheet.create({ content: { flexGrow: 1 } });
