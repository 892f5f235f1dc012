import type { StackNavigationOptions } from '@react-navigation/stack';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button';
import { ImageSlider } from '@/components/ImageSlider';
import { Loader } from '@/components/Loader';
import { Screen } from '@/components/Screen';
import { Text } from '@/components/Text';
import { useOutcomeToast } from '@/components/Toast';
import { testIds } from '@/components/testIds';
import { ColorAlpha, Colors, navigationStyles, spacing } from '@/components/tokens';
import { askColoristToAddProduct } from '@/data/requests/salon';
import { useAction } from '@/data/store/useAction';
import type { ScreenProps } from '@/navigation/parameters';
import { PRODUCT_DETAIL_SCREEN } from '@/navigation/routes';
import { useSetNavigationOptions } from '@/navigation/useSetNavigationOptions';
import { strings } from '@/text/strings';

const texts = strings.PRODUCT_DETAIL;
const ids = testIds.PRODUCT_DETAIL;

const HEADER: StackNavigationOptions = {
  title: texts.title,
  headerStyle: [navigationStyles.headerStyle, { backgroundColor: Colors.uiColor2 + ColorAlpha[90] }],
};

/** A product that the colorist recommends during a visit. */
export function ProductDetailScreen({ route }: ScreenProps<typeof PRODUCT_DETAIL_SCREEN>) {
  const { recommendation, appointmentId } = route.params;
  const { id: productId, name, description, price, imagery } = recommendation;
  const asking = useAction(askColoristToAddProduct);
  const report = useOutcomeToast();
  useSetNavigationOptions(HEADER);

  if (asking.isRunning) return <Loader fullScreen />;

  const pictures = (imagery?.pdpCarousel ?? imagery?.pdpCarouselLarge ?? []).map(({ url }) => ({ uri: url }));
  return (
    <Screen isScrollView screenId={PRODUCT_DETAIL_SCREEN}>
      {pictures.length > 0 && <ImageSlider images={pictures} imagesLarge={pictures} />}
      <View style={styles.texts}>
        <Text type="H1" role="heading" testID={ids.productName}>
          {name}
        </Text>
        {appointmentId !== undefined && (
          <Button
            large
            title={strings.formatString(texts.addToPurchase, `$${price}`)}
            testID={ids.addButton}
            accessibilityLabel={texts.addToPurchaseAccessibility}
            accessibilityHint={texts.addToPurchaseAccessibilityHint}
            onPress={async () =>
              report(await asking.run({ appointmentId, productId }), texts.requestedProduct)
            }
          />
        )}
        <Text testID={ids.description}>{description}</Text>
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  texts: { gap: spacing.xl, padding: spacing.lg, paddingVertical: spacing['2xl'] },
});
