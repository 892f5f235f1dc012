import { FlatList, StyleSheet, View } from 'react-native';

import { BigShopIcon } from '@/assets/icons';
import { Button } from '@/components/Button';
import { Card } from '@/components/Card';
import { ErrorScreen } from '@/components/ErrorScreen';
import { Image } from '@/components/Image';
import { Loader } from '@/components/Loader';
import { Screen } from '@/components/Screen';
import { Text } from '@/components/Text';
import { Colors, containerStyles, spacing } from '@/components/tokens';
import type { BagLine } from '@/data/records/shop';
import { goBack } from '@/navigation/go';
import { SHOPPING_BAG_SCREEN } from '@/navigation/routes';
import { useSetNavigationOptions } from '@/navigation/useSetNavigationOptions';
import { RefreshControl } from '@/platform/RefreshControl';
import { formatPrice } from '@/text/prices';
import { strings } from '@/text/strings';

import { useShoppingBag } from '../useShoppingBag';

const texts = strings.SHOPPING_BAG;
const HEADER = { title: texts.title };

export function ShoppingBagScreen() {
  const { cart, showLoader, isCartError, getCartError, fetchCart, refreshing, onRefresh } = useShoppingBag();
  useSetNavigationOptions(HEADER);

  if (showLoader) return <Loader fullScreen />;
  if (isCartError) return <ErrorScreen error={getCartError} onRetry={fetchCart} />;
  if (!cart?.items?.length) return <ShoppingBagEmptyList />;
  return (
    <Screen screenId={SHOPPING_BAG_SCREEN}>
      <FlatList
        data={cart.items}
        keyExtractor={({ id }) => String(id)}
        refreshControl={<RefreshControl refreshing={refreshing} onRefresh={onRefresh} />}
        contentContainerStyle={styles.list}
        renderItem={({ item }) => <Line {...item} />}
      />
    </Screen>
  );
}

const Line = ({ product, qty, price }: BagLine) => (
  <Card style={styles.line}>
    <Image source={{ uri: product.images?.small }} style={styles.picture} />
    <View style={styles.texts}>
      <Text type="P1_B">{product.name}</Text>
      <Text type="P2">{strings.formatString(strings.COMMON.quantityAccessibilityLabel, qty)}</Text>
    </View>
    <Text type="H2">{formatPrice(qty * price)}</Text>
  </Card>
);

const ShoppingBagEmptyList = () => (
  <View style={styles.empty}>
    <Image isLocalSvg source={BigShopIcon} style={styles.bag} />
    <Text type="H2_B" textAlign="center">
      {texts.EMPTY.title}
    </Text>
    <Text textAlign="center">{texts.EMPTY.subtitle}</Text>
    <Button
      large
      title={texts.EMPTY.keepShoppingButton}
      accessibilityLabel={texts.EMPTY.keepShoppingButtonAccessibilityLabel}
      accessibilityHint={texts.EMPTY.keepShoppingButtonAccessibilityHint}
      onPress={goBack}
    />
  </View>
);

const styles = StyleSheet.create({
  list: { padding: spacing.lg, gap: spacing.lg },
  line: { ...containerStyles.rowContainer, alignItems: 'center', padding: spacing.lg, gap: spacing.lg },
  picture: { width: 56, height: 56 },
  texts: { flex: 1, gap: spacing['4xs'] },
  empty: { ...containerStyles.loaderContainer, padding: spacing['2xl'], gap: spacing.lg },
  bag: { width: 64, height: 64, tintColor: Colors.textColor1 },
});
