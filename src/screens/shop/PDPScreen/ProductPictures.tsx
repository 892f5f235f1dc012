/*
 * Shows the pictures of the selected variant in a slider, with a share button, a best-match marker
 * and a try-on button laid over them. The variant decides the pictures and the marker, whereas the
 * shared link belongs to the page's product. The try-on button hangs over the lower edge, which is
 * why it sits outside the clipped picture area.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { svgIcons } from '@/assets/svgIcons';
import { FAB_DEFAULT_SIZE } from '@/components/FloatingActionButton';
import { Image } from '@/components/Image';
import { ImageMarker } from '@/components/ImageMarker';
import { ImageSlider } from '@/components/ImageSlider';
import { TouchableOpacity } from '@/components/TouchableOpacity';
import { ColorAlpha, Colors, containerStyles, SCREEN_HEIGHT, SCREEN_WIDTH } from '@/components/tokens';
import { featureFlagsSelector } from '@/data/selectors/settings';
import { useAnalytics } from '@/integrations/analytics';
import { share } from '@/platform/share';
import { productTypes } from '@/text/constants';
import { strings } from '@/text/strings';

import { TryItOnButton } from './TryItOnButton';
import type { LoadedProduct } from './loadedProduct';

const { bestMatchMarker, shareLabel, shareMessage } = strings.PDP_SCREEN;

export function ProductPictures({ entry, onTryOn }: { entry: LoadedProduct; onTryOn: () => void }) {
  const { selectedProduct: product, recommendations } = entry;
  // The page's own address, whichever shade is shown.
  const { shareUrl } = entry.product;
  const { isGlintlyEnabled } = useSelector(featureFlagsSelector);
  const isColorKit = product.product_type === productTypes.COLOR_KIT;
  // Only colour kits can carry the marker; without a best match the id is compared with undefined
  // and the marker stays away.
  const isBestMatch = isColorKit && product.id === recommendations.bestMatch?.id;
  // Colour kits qualify regardless of the flag, GLINTLY only while its feature flag is on. This
  // also decides whether the layout makes room for the overhang.
  const canBeTriedOn = isColorKit || (product.product_type === productTypes.GLINTLY && isGlintlyEnabled);
  const { trackEvent } = useAnalytics();
  // Missing imagery becomes an empty list, so the slider still gets an array.
  const pictures = product.imagery?.pdpCarouselLarge?.map(({ url }) => ({ uri: url })) ?? [];
  const shareProduct = () => {
    trackEvent({ eventName: 'SHARE_CLICKED', properties: { name: product.name } });
    // Without a share address the filter leaves the message alone, with no trailing space.
    share({ title: shareMessage, message: [shareMessage, shareUrl].filter(Boolean).join(' ') });
  };

  return (
    <View style={canBeTriedOn && styles.withOverhang}>
      <View style={styles.pictures}>
        {/* Another number of pictures starts with the first; shades of one kind keep the place. */}
        <ImageSlider key={pictures.length} images={pictures} imagesLarge={pictures} />
        {isBestMatch && <ImageMarker text={bestMatchMarker} cornerRadius={102} />}
        <TouchableOpacity
          role="button"
          accessibilityLabel={shareLabel}
          hitSlop={2}
          style={styles.share}
          onPress={shareProduct}
        >
          <Image isLocalSvg source={svgIcons.SHARE} style={styles.icon} />
        </TouchableOpacity>
      </View>
      {canBeTriedOn && <TryItOnButton product={entry.product} style={styles.tryOn} onTap={onTryOn} />}
    </View>
  );
}

/** Where little fits below the square pictures, the chat button floats over their corner. */
const IS_CORNER_TAKEN = SCREEN_HEIGHT - SCREEN_WIDTH < 340;

/**
 * The padding of 20 and the margin of -20 cancel out, so what follows doesn't move. As for the
 * corner, a 375 by 667 screen leaves 292, below 340, and the try-on button moves left by the chat
 * button's size; 390 by 844 leaves 454 and it stays at 25.
 */
const styles = StyleSheet.create({
  // Android takes no touches outside a view's bounds, so the bounds reach as far as the button.
  withOverhang: { paddingBottom: 20, marginBottom: -20, zIndex: 1 },
  tryOn: { position: 'absolute', right: IS_CORNER_TAKEN ? FAB_DEFAULT_SIZE + 25 : 25, bottom: 0 },
  pictures: { overflow: 'hidden' },
  share: {
    ...containerStyles.centerContainer,
    position: 'absolute',
    top: 20,
    right: 20,
    width: 40,
    height: 40,
    borderRadius: 20,
    backgroundColor: `${Colors.uiColor1}${ColorAlpha[70]}`,
  },
  icon: { width: 24, height: 24, tintColor: Colors.ctaColor2 },
});
