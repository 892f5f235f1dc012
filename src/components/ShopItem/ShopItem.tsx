/*
 * Draws a product card whose picture address, type and description come from the helpers in
 * `listedProduct`, with the url of the media object read from the store. Presses take one of two
 * paths. Without a button title the frame itself is touchable; with one it is a plain view, and a
 * touch layer between picture and content takes the card's presses. The content then lets touches
 * fall through to that layer, while the button keeps its own.
 */
import type { ReactNode } from 'react';
import { memo } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { images as pictures } from '@/assets/images';
import type { ImageProps, ImageSource } from '@/components/Image';
import { Image } from '@/components/Image';
import { PriceDisplay } from '@/components/PriceDisplay';
import { ShortButton } from '@/components/ShortButton';
import { Text } from '@/components/Text';
import { TouchableOpacity } from '@/components/TouchableOpacity';
import { testIds } from '@/components/testIds';
import { Colors, DEFAULT_HORIZONTAL_SEPARATION, spacing } from '@/components/tokens';
import { mediaObjectsSelector } from '@/data/selectors/settings';
import type { RootState } from '@/data/store/state';
import { productTypes } from '@/text/constants';
import { strings } from '@/text/strings';

import type { ListedProduct } from './listedProduct';
import { pictureOf, shownDescription, typeOf } from './listedProduct';

interface ShopItemProps {
  item: ListedProduct;
  /**
   * Without it the card can't be pressed and has no button role. Both arguments may be undefined,
   * as lists don't always supply them.
   */
  onPress?: (code: string | undefined, type: string | undefined) => void;
  style?: StyleProp<ViewStyle>;
  imageStyle?: ImageProps['style'];
  contentStyle?: StyleProp<ViewStyle>;
  nameStyle?: StyleProp<TextStyle>;
  showPrice?: boolean;
  /**
   * Asks for a choice under the name until `selectedShade` is given, and is passed on to the
   * price.
   */
  isFree?: boolean;
  selectedShade?: { image: string; text: string };
  /**
   * Fades the content and blocks presses on the card. The button fades too, but whether it can be
   * pressed depends on `disabledButton` alone.
   */
  showOutofStock?: boolean;
  /**
   * Decides how the card takes presses. An empty title counts as none, and the other button props
   * have no effect without one.
   */
  buttonTitle?: string;
  onButtonPress?: () => void;
  disabledButton?: boolean;
  buttonImage?: ImageSource;
  inverseButton?: boolean;
  innerButtonStyle?: StyleProp<ViewStyle>;
  /**
   * Stands below the button and takes no touches, because its wrapper shares the `facts` style.
   */
  footerContent?: ReactNode;
  testID?: string;
}

const texts = strings.SHOP;

/** A product, or a whole type of products, in a row or grid. */
export const ShopItem = memo(function ShopItem({
  item,
  onPress,
  style,
  imageStyle,
  contentStyle,
  nameStyle,
  showPrice = false,
  isFree = false,
  selectedShade,
  showOutofStock = false,
  buttonTitle,
  onButtonPress,
  disabledButton,
  buttonImage,
  inverseButton,
  innerButtonStyle,
  footerContent,
  testID = 'shop-item',
}: ShopItemProps) {
  // The selector returns just the url, so a change to other media objects doesn't render this card
  // again. A missing entry gives undefined, and `pictureOf` goes on to the addresses in the item.
  const mediaUrl = useSelector((state: RootState) => mediaObjectsSelector(state)[item.mediaId ?? '']?.url);
  const uri = pictureOf(item, mediaUrl);
  const type = typeOf(item);
  const { name = '' } = item;
  const description = shownDescription(item);
  const label = strings.formatString(texts.shopItemAccessibility, name, description);
  // False while the product is in stock, which style arrays skip. The price doesn't get this style
  // but is told `showOutofStock` itself.
  const faded = showOutofStock && styles.faded;

  // No button may lie inside another: a card that has one takes its own presses on a layer beneath it.
  const Frame = onPress && !buttonTitle ? TouchableOpacity : View;
  // Undefined without `onPress`, and spreading undefined adds no props. The same object goes
  // either to the frame or to the layer, never to both.
  const press = onPress && {
    role: 'button' as const,
    disabled: showOutofStock,
    onPress: () => onPress(item.code, type),
  };

  // The order of the children matters: the layer comes after the picture and before the content,
  // so it covers the first and lies under the second. Moved to the end, it would take the presses
  // meant for the button.
  return (
    <Frame
      {...(buttonTitle ? { role: 'group' } : press)}
      accessibilityLabel={label}
      accessibilityHint={label}
      testID={testID}
      style={[styles.card, style]}
    >
      <Image
        source={uri ? { uri } : pictures.ITEM_PLACEHOLDER}
        defaultSource={pictures.ITEM_PLACEHOLDER}
        style={[styles.picture, imageStyle, faded]}
      />
      {!!buttonTitle && press && (
        <TouchableOpacity {...press} accessibilityLabel={label} style={StyleSheet.absoluteFill} />
      )}
      <View style={[contentStyle, !!buttonTitle && styles.onlyButton]}>
        <View style={styles.facts}>
          <Text type="H3" testID={`product-${name}`} style={[styles.name, nameStyle, faded]}>
            {name}
          </Text>
          {isFree && !selectedShade && (
            <Text type="P2" color={Colors.textColor2} style={[styles.hint, faded]}>
              {type === productTypes.TONELYX ? texts.chooseAnOption : texts.chooseAShade}
            </Text>
          )}
          {selectedShade && (
            <View style={[styles.shade, faded]}>
              <Image source={{ uri: selectedShade.image }} style={styles.swatch} />
              <Text type="P2" numberOfLines={1} style={styles.shadeName}>
                {selectedShade.text}
              </Text>
            </View>
          )}
          <Text type="P2" numberOfLines={2} style={faded}>
            {description}
          </Text>
          {showPrice && (
            <View style={styles.price}>
              <PriceDisplay price={item.price} isFree={isFree} showOutofStock={showOutofStock} />
            </View>
          )}
        </View>
        {!!buttonTitle && (
          <ShortButton
            title={buttonTitle}
            image={buttonImage}
            disabled={disabledButton}
            inverseStyle={inverseButton}
            innerStyle={innerButtonStyle}
            testID={testIds.SHOP_ITEM.button}
            style={faded}
            onPress={onButtonPress}
          />
        )}
        {footerContent && <View style={[styles.facts, styles.footer, faded]}>{footerContent}</View>}
      </View>
    </Frame>
  );
});

/**
 * `box-none` makes the content wrapper itself untouchable but not its children, and `none` on
 * `facts` shuts out the children as well, so a press on the name reaches the card. `footer` has to
 * follow `facts` in the style array to undo its `flexGrow`; spare height then goes to the facts,
 * and the button and footer sit at the bottom.
 */
const styles = StyleSheet.create({
  card: { width: 200, marginLeft: DEFAULT_HORIZONTAL_SEPARATION },
  picture: { width: 200, height: 200 },
  onlyButton: { pointerEvents: 'box-none' },
  facts: { flexGrow: 1, pointerEvents: 'none' },
  footer: { flexGrow: 0 },
  name: { marginTop: spacing.sm, marginBottom: spacing['4xs'], textTransform: 'uppercase' },
  hint: { width: '80%' },
  shade: { flexDirection: 'row', alignItems: 'center', gap: spacing['3xs'] },
  swatch: { width: 16, height: 16, borderRadius: 8 },
  shadeName: { flexShrink: 1 },
  price: { marginVertical: spacing['4xs'] },
  faded: { opacity: 0.5 },
});
