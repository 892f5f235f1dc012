/*
 * Shows the parts that page or play: picture sliders, carousels, product rows inside screen
 * sections, and the tutorial video. The pictures and products are built once, when the module
 * loads, from the same list of shades. Two pieces of state echo what happened: the title of the
 * last tapped product and the number of times the video was closed.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button';
import { Carousel } from '@/components/Carousel';
import { HorizontalCarousel } from '@/components/HorizontalCarousel';
import { ImageSlider } from '@/components/ImageSlider';
import { DashboardContentWrapper, ScreenSection } from '@/components/ScreenSection';
import { Text } from '@/components/Text';
import type { VideoPlayerHandle } from '@/components/VQVideoPlayer';
import { VQVideoPlayer } from '@/components/VQVideoPlayer';
import { borderRadius, Colors, containerStyles, spacing } from '@/components/tokens';
import { URL_BRV_TUTORIAL_VIDEO } from '@/text/productConstants';

import { Sample } from '../Sample';

const pictures = ['5NN', '6RC', '8GC'].map((shade) => ({
  uri: `${globalThis.location?.origin}/site/pictures/product/color_kit/${shade}.svg`,
}));
/**
 * Titles and prices are matched to the pictures by index, so both lists need one entry for each
 * shade above; the `!` hides a missing title from the type checker. The price of 0 and the long
 * second title are there as edge cases: index 1 gives 'Root Touch Up with a long name' at 0.
 */
const products = pictures.map(({ uri }, index) => ({
  id: String(index),
  title: ['Radiant Gloss', 'Root Touch Up with a long name', 'Color Kit'][index]!,
  subtitle: 'Shine and tone in ten minutes, between two colours, for all the hair you have got.',
  imageUrl: uri,
  price: [25, 0, 32.5][index],
}));
const cards = ['Balayage', 'Gloss', 'Blowout'];

/**
 * Stays outside the component, so both carousels get the same function on every render.
 */
const renderCard = ({ item }: { item: string }) => (
  <View style={styles.card}>
    <Text type="H2_B">{item}</Text>
  </View>
);

/**
 * The two carousels differ only in autoPlay, and their testIDs tell them apart. The second slider
 * gets one small picture but all three large ones. The first product row has handlers for taps and
 * its button, while the second has none.
 */
export function Pages() {
  const [tapped, setTapped] = useState('');
  // Goes up when the player closes, not when it starts, so the title says how often it was closed.
  const [views, setViews] = useState(0);
  // The player is opened through its handle and not through a prop; the `?.` covers a press while
  // no player is mounted.
  const video = useRef<VideoPlayerHandle>(null);
  return (
    <>
      <Sample title="Pictures">
        <View style={styles.fullWidth}>
          <ImageSlider images={pictures} imagesLarge={pictures} />
          <ImageSlider images={pictures.slice(0, 1)} imagesLarge={pictures} />
        </View>
      </Sample>
      <Sample title="Carousel">
        <View testID="still">
          <Carousel data={cards} itemWidth={300} itemHeight={120} renderItem={renderCard} />
        </View>
        <View testID="moving">
          <Carousel
            data={cards}
            itemWidth={300}
            itemHeight={120}
            autoPlay={{ interval: 4000, loop: true }}
            renderItem={renderCard}
          />
        </View>
      </Sample>
      <DashboardContentWrapper hasFab>
        <ScreenSection title="Upcoming appointments" subtitle="A section of a screen">
          <Text>Wednesday at 10</Text>
        </ScreenSection>
        <ScreenSection
          title="Products You Might Like"
          subtitle="Based on your hair profile"
          noContentPadding
          showHeaderButton
          headerButtonText="See all"
        >
          <HorizontalCarousel
            items={products}
            onItemTap={({ title }) => setTapped(title)}
            onButtonTap={() => {}}
          />
          <HorizontalCarousel items={products} />
          {tapped !== '' && <Text>{`Tapped ${tapped}`}</Text>}
        </ScreenSection>
      </DashboardContentWrapper>
      <Sample title={`Watched ${views} times`}>
        <Button title="Watch full tutorial" onPress={() => video.current?.show()} />
        <VQVideoPlayer ref={video} url={URL_BRV_TUTORIAL_VIDEO} onClose={() => setViews(views + 1)} />
      </Sample>
    </>
  );
}

/**
 * The negative margin cancels the padding of the same size that KitScreen puts around the samples,
 * so the sliders reach both edges of the screen. The two must change together.
 */
const styles = StyleSheet.create({
  fullWidth: { marginHorizontal: -spacing.lg },
  card: {
    ...containerStyles.centerContainer,
    alignSelf: 'stretch',
    flex: 1,
    borderRadius: borderRadius.md,
    backgroundColor: Colors.uiColor12,
    padding: spacing.lg,
  },
});
