import { StyleSheet } from 'react-native';

import { Carousel } from '@/components/Carousel';
import { Image } from '@/components/Image';
import { TouchableOpacity } from '@/components/TouchableOpacity';
import { SCREEN_WIDTH } from '@/components/tokens';
import { openOutsideUrl } from '@/platform/openOutsideUrl';

import type { DYShopBanner } from './useDYShopBanners';

const HEIGHT = SCREEN_WIDTH / 2;

export function ShopScreenDYBanners({ banners }: { banners: DYShopBanner[] }) {
  return (
    <Carousel
      data={banners}
      itemWidth={SCREEN_WIDTH}
      itemHeight={HEIGHT}
      autoPlay={{ interval: 4000, loop: true }}
      renderItem={({ item: { imageUrl, deepLink } }) => (
        <TouchableOpacity role="link" onPress={() => openOutsideUrl(deepLink)}>
          <Image source={{ uri: imageUrl }} style={styles.banner} />
        </TouchableOpacity>
      )}
    />
  );
}

const styles = StyleSheet.create({ banner: { width: SCREEN_WIDTH, height: HEIGHT } });
