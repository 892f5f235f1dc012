/*
 * Fills its parent with one pressable picture and shows a spinner while that picture loads. The
 * image's own load callbacks drive the single loading flag.
 */
import { useState } from 'react';
import { ActivityIndicator, Pressable, StyleSheet } from 'react-native';

import { Image } from '@/components/Image';
import { Colors } from '@/components/tokens';

import type { Picture } from './PicturePager';

interface SlideProps {
  image: Picture;
  label: string;
  onPress: () => void;
}

export function Slide({ image, label, onPress }: SlideProps) {
  // Starts false, so no spinner appears until the image reports that a load has begun.
  const [isLoading, setIsLoading] = useState(false);
  return (
    <Pressable role="button" aria-label={label} style={styles.slide} onPress={onPress}>
      <Image
        source={image}
        style={StyleSheet.absoluteFill}
        onLoadStart={() => setIsLoading(true)}
        onLoadEnd={() => setIsLoading(false)}
      />
      {isLoading && <ActivityIndicator color={Colors.textColor2} />}
    </Pressable>
  );
}

const styles = StyleSheet.create({ slide: { flex: 1, justifyContent: 'center' } });
