/*
 * Shows the shop's banners as a full-width carousel that moves on by itself and starts over after
 * the last one. A press hands the banner's link to openOutsideUrl, and a falsy answer becomes an
 * error toast.
 */
import { StyleSheet } from 'react-native';

import { Carousel } from '@/components/Carousel';
import { Image } from '@/components/Image';
import { useShowToast } from '@/components/Toast';
import { TouchableOpacity } from '@/components/TouchableOpacity';
import { SCREEN_WIDTH } from '@/components/tokens';
import { openOutsideUrl } from '@/platform/openOutsideUrl';
import { toastTypes } from '@/text/constants';
import { strings } from '@/text/strings';

import type { DYShopBanner } from './useDYShopBanners';

/**
 * The carousel and the image style share this height, so both change together: a screen 390 wide
 * gives banners 195 high.
 */
const HEIGHT = SCREEN_WIDTH / 2;

export function ShopScreenDYBanners({ banners }: { banners: DYShopBanner[] }) {
  const { showToast } = useShowToast();
  const open = async (link: string) => {
    // The answer decides, so a link that was refused is reported just like one that could not
    // open.
    if (!(await openOutsideUrl(link))) showToast({ message: strings.COMMON.error, type: toastTypes.ERROR });
  };
  return (
    <Carousel
      data={banners}
      itemWidth={SCREEN_WIDTH}
      itemHeight={HEIGHT}
      autoPlay={{ interval: 4000, loop: true }}
      renderItem={({ item: { imageUrl, deepLink } }) => (
        <TouchableOpacity role="link" accessibilityLabel={strings.OFFER} onPress={() => open(deepLink)}>
          <Image source={{ uri: imageUrl }} style={styles.banner} />
        </TouchableOpacity>
      )}
    />
  );
}

const styles = StyleSheet.create({ banner: { width: SCREEN_WIDTH, height: HEIGHT } });
