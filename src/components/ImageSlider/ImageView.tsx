/*
 * Opens a see-through window with a header and a pager on a dark, partly transparent ground. The
 * outer component controls the window, while the inner one holds the current page, which the
 * header shows and the pager changes.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { Image } from '@/components/Image';
import { ColorAlpha, Colors } from '@/components/tokens';
import { GestureRoot } from '@/platform/motion';
import { Window } from '@/platform/window';
import { strings } from '@/text/strings';

import { ImageViewHeader } from './ImageViewHeader';
import type { Picture } from './PicturePager';
import { PicturePager } from './PicturePager';

/**
 * The owner holds the open state: onRequestClose merely asks, and the window stays until visible
 * becomes false. Both the window and the header can ask.
 */
interface ImageViewProps {
  images: Picture[];
  title?: string;
  /** The picture to start with. */
  imageIndex?: number;
  visible: boolean;
  onRequestClose: () => void;
}

/** Pictures one by one over the whole screen. */
export function ImageView({ visible, onRequestClose, ...rest }: ImageViewProps) {
  return (
    <Window
      aria-label={strings.IMAGE_SLIDER.photos}
      transparent
      animationType="fade"
      visible={visible}
      onRequestClose={onRequestClose}
    >
      <Viewer {...rest} onRequestClose={onRequestClose} />
    </Window>
  );
}

function Viewer({ images, title, imageIndex = 0, onRequestClose }: Omit<ImageViewProps, 'visible'>) {
  // imageIndex is just the starting value, read when Viewer mounts. A later change doesn't move
  // the pager, so an owner that clears the index on closing doesn't make the picture jump to the
  // first. Another starting picture takes effect with a newly mounted Viewer.
  const [index, setIndex] = useState(imageIndex);
  return (
    <GestureRoot style={styles.viewer}>
      <ImageViewHeader
        title={title}
        imageIndex={index}
        totalImageCount={images.length}
        onRequestClose={onRequestClose}
      />
      <PicturePager
        images={images}
        index={index}
        onIndexChange={setIndex}
        style={styles.pictures}
        renderPage={(page) => (
          <Image source={images[page]!} resizeMode="contain" style={StyleSheet.absoluteFill} />
        )}
      />
    </GestureRoot>
  );
}

/**
 * The pager needs flex to fill the viewer's height, as its pictures are positioned absolutely and
 * give it no size of their own.
 */
const styles = StyleSheet.create({
  viewer: { flex: 1, backgroundColor: `${Colors.textColor1}${ColorAlpha[90]}` },
  pictures: { flex: 1 },
});
