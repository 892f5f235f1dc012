import { StyleSheet, View } from 'react-native';

import { svgIcons } from '@/assets/svgIcons';
import { Image } from '@/components/Image';
import { ImageMarker } from '@/components/ImageMarker';
import { ImageSlider } from '@/components/ImageSlider';
import { TouchableOpacity } from '@/components/TouchableOpacity';
import { ColorAlpha, Colors, containerStyles } from '@/components/tokens';
import type { ShownProduct } from '@/data/requests/product';
import { useAnalytics } from '@/integrations/analytics';
import { share } from '@/platform/share';
import { strings } from '@/text/strings';

const { bestMatchMarker, shareLabel, shareMessage } = strings.PDP_SCREEN;

interface ProductPicturesProps {
  product: ShownProduct;
  /** The page's own address, whichever shade is shown. */
  shareUrl?: string;
  isBestMatch: boolean;
}

export function ProductPictures({ product, shareUrl, isBestMatch }: ProductPicturesProps) {
  const { trackEvent } = useAnalytics();
  const pictures = product.imagery.pdpCarouselLarge?.map(({ url }) => ({ uri: url })) ?? [];
  const shareProduct = () => {
    trackEvent({ eventName: 'SHARE_CLICKED', properties: { name: product.name } });
    share({ title: shareMessage, message: [shareMessage, shareUrl].filter(Boolean).join(' ') });
  };

  return (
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
  );
}

const styles = StyleSheet.create({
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
