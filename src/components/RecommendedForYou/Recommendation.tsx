/*
 * Draws one recommended product as a tile with picture, name, description and prices.
 * `Recommendation` takes the whole item and leaves two things to its caller: finding the picture's
 * address and handling the press. `Prices` gets the item's fields and decides by `hasPromo`
 * whether one price is shown or a struck one beside the member's price. Nothing is fetched or kept
 * here.
 */
import { StyleSheet, View } from 'react-native';

import { images } from '@/assets/images';
import { Image } from '@/components/Image';
import { PromoMessages } from '@/components/PromoMessages';
import { Text } from '@/components/Text';
import { TouchableOpacity } from '@/components/TouchableOpacity';
import { testIds } from '@/components/testIds';
import { Colors, spacing } from '@/components/tokens';
import { formatPriceDecimals } from '@/text/prices';
import { strings } from '@/text/strings';

/** What a tile reads of a product, whether the shop, a salon or a campaign recommends it. */
export interface RecommendedItem {
  code?: string;
  name?: string;
  description?: string;
  price?: number;
  hasPromo?: boolean;
  /**
   * Shown only with `hasPromo`, beside the struck `price`.
   */
  xsellMembershipDiscountPrice?: number;
  /** HTML. */
  promoMessage?: string;
  /** The campaign's slot that it came from. */
  slotId?: string;
  /**
   * The tile reads neither this nor `imagery` itself; `extractImage` picks the one that suits its
   * source.
   */
  image_url?: string;
  imagery?: { thumb?: { url?: string }; pdpCarouselLarge?: { url?: string }[] };
}

/**
 * Kept apart from the item and the press, so that `RecommendedForYou` can accept these options and
 * pass them on to each tile unchanged.
 */
export interface TileOptions {
  /**
   * When it returns nothing, the tile shows the placeholder picture.
   */
  extractImage: (recommendation: RecommendedItem) => string | undefined;
  hidePrice?: boolean;
  hideDescription?: boolean;
}

interface RecommendationProps extends TileOptions {
  recommendation: RecommendedItem;
  onPress: () => void;
}

export function Recommendation({
  recommendation,
  onPress,
  extractImage,
  hidePrice = false,
  hideDescription = false,
}: RecommendationProps) {
  // The name goes into the spoken label and the test id as well, so a missing one becomes an empty
  // string and not `undefined`.
  const { name = '', description } = recommendation;
  const uri = extractImage(recommendation);
  return (
    <TouchableOpacity
      role="button"
      accessibilityLabel={name}
      testID={strings.formatString(testIds.ONGOING_APPOINTMENT_SCREEN.recommendationProduct, name)}
      style={styles.tile}
      onPress={onPress}
    >
      <Image
        source={uri ? { uri } : images.ITEM_PLACEHOLDER}
        defaultSource={images.ITEM_PLACEHOLDER}
        style={styles.picture}
      />
      <Text type="H3" style={styles.name}>
        {name}
      </Text>
      {!hideDescription && <Text numberOfLines={2}>{description}</Text>}
      {!hidePrice && <Prices {...recommendation} />}
    </TouchableOpacity>
  );
}

/**
 * The promotion's message needs `hasPromo` too; a message alone is not shown.
 */
function Prices({ price, hasPromo, xsellMembershipDiscountPrice, promoMessage }: RecommendedItem) {
  // Tests the type and not the truth of the amount, so a price of 0 is still formatted, while a
  // missing one leaves the text empty.
  const shown = (amount?: number) => (typeof amount === 'number' ? formatPriceDecimals(amount) : '');
  return (
    <>
      <View style={styles.prices}>
        <Text type="P2" style={hasPromo && styles.struck}>
          {shown(price)}
        </Text>
        {hasPromo && (
          <Text type="P2_B" color={Colors.ctaColor2}>
            {shown(xsellMembershipDiscountPrice)}
          </Text>
        )}
      </View>
      {hasPromo && !!promoMessage && <PromoMessages small promoMessages={[promoMessage]} />}
    </>
  );
}

/**
 * Used for the tile and for both sides of the picture, which makes the picture a square.
 */
const WIDTH = 202;

const styles = StyleSheet.create({
  tile: { width: WIDTH, gap: spacing['4xs'] },
  picture: { width: WIDTH, height: WIDTH },
  name: { marginTop: spacing['2xs'], textTransform: 'uppercase' },
  prices: { flexDirection: 'row', gap: spacing['2xs'] },
  struck: { textDecorationLine: 'line-through' },
});
