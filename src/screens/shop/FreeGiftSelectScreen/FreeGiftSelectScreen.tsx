/*
 * Offers the free products in a two-column grid, lets one variation be chosen and adds it to the
 * bag. The button of a card opens VariantsModal for that product; what is picked there is kept in
 * chosen, which marks the card it belongs to and enables the button in the footer. That button
 * sends the add and, when it succeeds, moves on to the bag. Loaded gets the request and its data,
 * and hands the products to the grid.
 */
import { useState } from 'react';
import { FlatList, StyleSheet } from 'react-native';

import { Button } from '@/components/Button';
import { Footer } from '@/components/Footer';
import { Loaded } from '@/components/Loaded';
import { Screen } from '@/components/Screen';
import { Text } from '@/components/Text';
import { testIds } from '@/components/testIds';
import { Colors, spacing } from '@/components/tokens';
import { addToCart } from '@/data/requests/bag';
import type { FreeProduct } from '@/data/requests/shop';
import { useAction } from '@/data/store/useAction';
import { goInstead } from '@/navigation/go';
import type { ScreenProps } from '@/navigation/parameters';
import { FREE_GIFT_SELECT_SCREEN, SHOPPING_BAG_SCREEN } from '@/navigation/routes';
import { useNavigateShop } from '@/navigation/useNavigateShop';
import { useSetNavigationOptions } from '@/navigation/useSetNavigationOptions';
import { RefreshControl } from '@/platform/RefreshControl';
import { productTypes } from '@/text/constants';
import { strings } from '@/text/strings';

import { FreeProductCard } from './FreeProductCard';
import type { Variation } from './VariantsModal';
import { VariantsModal } from './VariantsModal';
import { useFreeProducts } from './useFreeProducts';

const texts = strings.FREE_GIFT_SELECT_SCREEN;
/**
 * Made once outside the component, so that each render passes the same object to
 * useSetNavigationOptions.
 */
const HEADER = { title: texts.title };

/** A Plus member picks one shade of one product. */
export function FreeGiftSelectScreen({ navigation }: ScreenProps<typeof FREE_GIFT_SELECT_SCREEN>) {
  const { request, freeProducts } = useFreeProducts();
  const { handleOnItemPress } = useNavigateShop();
  const add = useAction(addToCart);
  // There is one choice for the whole screen, so picking a shade of another product replaces the
  // earlier one.
  const [chosen, setChosen] = useState<Variation>();
  // The product whose shades are being shown; undefined takes the modal away.
  const [opened, setOpened] = useState<FreeProduct>();
  useSetNavigationOptions(HEADER);

  // The focus is checked after the await, because the customer may have left while the add was
  // running; the bag then doesn't open over the place they went to.
  const addToBag = async () => {
    if (!chosen) return;
    // The id that is sent is that of the variation, not of the product on the card.
    const { status } = await add.run({ productId: chosen.id, qty: 1, subscription: 0, isBuyNow: true });
    // There is one gift: the way back doesn't lead to the offer.
    if (status === 'SUCCESS' && navigation.isFocused()) goInstead(SHOPPING_BAG_SCREEN);
  };

  const drawCard = ({ item }: { item: FreeProduct }) => {
    const { code, product_type: type, variations } = item;
    // Undefined where nothing is chosen, or where the choice belongs to another product.
    const shade = variations.find(({ id }) => id === chosen?.id);
    // One button both opens and undoes: on the card with the chosen shade it clears the choice, on
    // the others it opens the modal. Only TONELYX products take their variations along to the
    // product page.
    return (
      <FreeProductCard
        item={item}
        shade={shade}
        onOpen={() => handleOnItemPress(code, type, type === productTypes.TONELYX ? variations : undefined)}
        onSelect={() => (shade ? setChosen(undefined) : setOpened(item))}
      />
    );
  };

  // Cards are keyed by name, so two products in the list must not share one. Pulling the grid down
  // calls request.retry, which starts again from the offer.
  return (
    <Loaded request={request} data={freeProducts}>
      {(items) => (
        <Screen screenId={FREE_GIFT_SELECT_SCREEN} style={styles.screen}>
          {opened && (
            <VariantsModal
              item={opened}
              selectedItemWithShade={chosen}
              onPress={setChosen}
              hideModal={() => setOpened(undefined)}
            />
          )}
          <FlatList
            data={items}
            numColumns={2}
            keyExtractor={({ name }) => name}
            renderItem={drawCard}
            showsVerticalScrollIndicator={false}
            refreshControl={<RefreshControl refreshing={false} onRefresh={request.retry} />}
            ListHeaderComponent={
              <Text textAlign="center" color={Colors.textColor2}>
                {texts.subtitle}
              </Text>
            }
            style={styles.list}
            contentContainerStyle={styles.grid}
            columnWrapperStyle={styles.row}
          />
          <Footer style={styles.footer}>
            <Button
              large
              title={texts.addToBag}
              testID={testIds.FREE_GIFT_SELECT_SCREEN.addToBag}
              disabled={!chosen || add.isRunning}
              loading={add.isRunning}
              onPress={addToBag}
            />
          </Footer>
        </Screen>
      )}
    </Loaded>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: Colors.uiColor1 },
  list: { backgroundColor: Colors.uiColor11 },
  grid: { gap: spacing.lg, padding: spacing.lg },
  row: { justifyContent: 'space-between' },
  footer: { paddingBottom: spacing.lg },
});
