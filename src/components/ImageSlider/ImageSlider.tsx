/*
 * Shows pictures in a pager with their number in a corner, and holds the full-screen viewer over
 * them. Two separate states drive it: the page in the slider, and the picture opened in the
 * viewer. A tap on a slide sets the second, and closing the viewer clears it without touching the
 * first.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { testIds } from '@/components/testIds';
import { ColorAlpha, Colors, DEFAULT_HORIZONTAL_SEPARATION, SCREEN_WIDTH } from '@/components/tokens';
import { strings } from '@/text/strings';

import { ImageView } from './ImageView';
import type { Picture } from './PicturePager';
import { PicturePager } from './PicturePager';
import { Slide } from './Slide';

interface ImageSliderProps {
  /**
   * Without pictures the slider still appears, with a count of 0.
   */
  images?: Picture[];
  /** The same pictures for the full-screen viewer. */
  imagesLarge: Picture[];
  /** Width and height. */
  size?: number;
}

/** A product's pictures, as wide as the screen unless told otherwise. A tap opens them full screen. */
export function ImageSlider({ images = [], imagesLarge, size = SCREEN_WIDTH }: ImageSliderProps) {
  const [index, setIndex] = useState(0);
  // Undefined means closed. Visibility must be tested against undefined, because the first picture
  // has index 0, which is falsy.
  const [openedIndex, setOpenedIndex] = useState<number>();
  const { photo, photos } = strings.IMAGE_SLIDER;

  // Pages count from 0 and labels from 1, so the first of three pictures is labelled 1/3.
  return (
    <View
      testID={testIds.IMAGE_SLIDER}
      accessibilityLabel={testIds.IMAGE_SLIDER}
      accessibilityHint={testIds.IMAGE_SLIDER}
      style={styles.slider}
    >
      <PicturePager
        images={images}
        pageWidth={size}
        index={index}
        onIndexChange={setIndex}
        style={{ width: size, height: size }}
        renderPage={(page) => (
          <Slide
            image={images[page]!}
            label={`${page + 1}/${images.length}`}
            onPress={() => setOpenedIndex(page)}
          />
        )}
      />
      <View style={styles.count}>
        <Text type="H3">
          {images.length} {images.length === 1 ? photo : photos}
        </Text>
      </View>
      <ImageView
        images={imagesLarge}
        imageIndex={openedIndex}
        visible={openedIndex !== undefined}
        onRequestClose={() => setOpenedIndex(undefined)}
      />
    </View>
  );
}

/**
 * The count lies over the picture and ignores touches, so a tap on it reaches the slide below. Its
 * background appends the alpha to the colour as text, which suits a colour written as six hex
 * digits.
 */
const styles = StyleSheet.create({
  slider: { alignItems: 'center', backgroundColor: Colors.uiColor1 },
  count: {
    position: 'absolute',
    left: DEFAULT_HORIZONTAL_SEPARATION,
    bottom: DEFAULT_HORIZONTAL_SEPARATION,
    paddingHorizontal: 9,
    paddingVertical: 6,
    backgroundColor: `${Colors.uiColor1}${ColorAlpha[70]}`,
    pointerEvents: 'none',
  },
});
