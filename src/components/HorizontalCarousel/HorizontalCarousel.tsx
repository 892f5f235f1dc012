/*
 * Draws items as a sideways scrolling row of cards, each with a picture, a title, a subtitle and
 * perhaps a price. The two callbacks decide what a card offers: one makes its content pressable,
 * the other adds a button below it. Both receive the whole item.
 */
import { FlatList, StyleSheet, View } from 'react-native';

import { images } from '@/assets/images';
import { Button } from '@/components/Button';
import { Card, cardStyles } from '@/components/Card';
import { Image } from '@/components/Image';
import { Text } from '@/components/Text';
import { TouchableOpacity } from '@/components/TouchableOpacity';
import { spacing } from '@/components/tokens';
import { strings } from '@/text/strings';

interface CarouselItem {
  /**
   * Serves as the list key, so it must be unique among the items.
   */
  id: string;
  title: string;
  subtitle: string;
  imageUrl: string;
  /**
   * Without the currency sign, which the card puts in front. The number 0 and an empty string show
   * no price, but the string '0' shows $0. The double negation matters: a bare 0 would be rendered
   * as text outside a Text, which React Native rejects.
   */
  price?: number | string;
}

interface HorizontalCarouselProps<Item> {
  items: Item[];
  /**
   * Without it the content is disabled and isn't announced as a button.
   */
  onItemTap?: (item: Item) => void;
  /** Gives each card a button that adds it to the bag. */
  onButtonTap?: (item: Item) => void;
}

/**
 * Generic so that the callbacks get the caller's own item type back, with any fields beyond those
 * the card shows.
 */
export function HorizontalCarousel<Item extends CarouselItem>({
  items,
  onItemTap,
  onButtonTap,
}: HorizontalCarouselProps<Item>) {
  return (
    <FlatList
      horizontal
      showsHorizontalScrollIndicator={false}
      data={items}
      keyExtractor={({ id }) => id}
      renderItem={({ item, index }) => (
        <Card style={[styles.card, !!onButtonTap && styles.withButton, index === 0 && styles.first]}>
          <TouchableOpacity
            role={onItemTap && 'button'}
            disabled={!onItemTap}
            onPress={() => onItemTap?.(item)}
          >
            <Image
              source={{ uri: item.imageUrl }}
              defaultSource={images.ITEM_PLACEHOLDER}
              resizeMode="cover"
              style={styles.image}
            />
            <View style={styles.texts}>
              <Text type="H3" numberOfLines={1} style={styles.title}>
                {item.title}
              </Text>
              <Text type="P2" numberOfLines={3}>
                {item.subtitle}
              </Text>
              {!!item.price && <Text type="P1_B">${item.price}</Text>}
            </View>
          </TouchableOpacity>
          {onButtonTap && (
            <Button
              large
              inverseStyle
              title={strings.HORIZONTAL_CAROUSEL.addToBag}
              style={styles.button}
              onPress={() => onButtonTap(item)}
            />
          )}
        </Card>
      )}
    />
  );
}

/**
 * Later styles win in the card's list, so a card with a button starts at a height of 380 in place
 * of 300. Only the first card has a left margin, because the others get their gap from the right
 * margin of the one before. The picture repeats the card's upper corner radius, since with no
 * padding its square corners would reach into the card's round ones.
 */
const styles = StyleSheet.create({
  card: {
    width: 200,
    // Longer texts need more: all become as high as the highest.
    minHeight: 300,
    padding: 0,
    marginTop: spacing['3xs'],
    marginBottom: spacing.xs,
    marginRight: spacing.lg,
    justifyContent: 'space-between',
  },
  withButton: { minHeight: 380 },
  first: { marginLeft: spacing.lg },
  image: {
    width: '100%',
    height: 170,
    borderTopLeftRadius: cardStyles.container.borderRadius,
    borderTopRightRadius: cardStyles.container.borderRadius,
  },
  texts: { padding: spacing.lg },
  title: { textTransform: 'uppercase', marginBottom: spacing['2xs'] },
  button: { marginTop: 0, marginBottom: spacing.lg, marginHorizontal: spacing.lg },
});
