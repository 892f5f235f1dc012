/*
 * Lays a caption over the lower edge of a photo. The picture alone gives the frame its height,
 * since the gradient and the caption are positioned absolutely. They follow the picture in the
 * tree and so are painted over it.
 */
import { StyleSheet, View } from 'react-native';

import type { ImageProps } from '@/components/Image';
import { Image } from '@/components/Image';
import { LinearGradient } from '@/components/LinearGradient';
import { Text } from '@/components/Text';
import { Colors } from '@/components/tokens';

interface BackiePhotoProps {
  source: { uri: string };
  /** Gives the picture its size. */
  style?: ImageProps['style'];
  text?: string;
}

/** A photo from before or after a salon visit, with its caption. */
export function BackiePhoto({ source: { uri }, style, text }: BackiePhotoProps) {
  // The gradient stays clear for the first 70% of the height: on a picture 200 high, the fade
  // fills the lowest 60.
  return (
    <View style={styles.frame}>
      <Image source={{ uri }} resizeMode="cover" style={style} />
      <LinearGradient colors={['transparent', Colors.uiColor9]} locations={[0.7, 1]} style={styles.shade} />
      <Text type="H2" color={Colors.uiColor1} textAlign="center" style={styles.caption}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden', backgroundColor: Colors.uiColor10 },
  shade: StyleSheet.absoluteFill,
  caption: { position: 'absolute', left: 0, right: 0, bottom: 13, textTransform: 'uppercase' },
});
