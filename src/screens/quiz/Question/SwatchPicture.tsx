/*
 * Fills a rounded frame with the answer's picture, or leaves the frame's plain background when
 * there is none.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';

import { Image } from '@/components/Image';
import { borderRadius, Colors } from '@/components/tokens';
import type { FlowAnswer } from '@/data/records/quizFlow';

/** The picture of an answer, cut to fill whatever shape it is given. */
export const SwatchPicture = ({ answer, style }: { answer: FlowAnswer; style: StyleProp<ViewStyle> }) => (
  <View aria-hidden style={[styles.frame, style]}>
    {answer.image && <Image source={{ uri: answer.image.url }} resizeMode="cover" style={styles.picture} />}
  </View>
);

/**
 * The picture is positioned absolutely and lends the frame no size, so the caller's style has to
 * give it one. Overflow is hidden to cut the corners round.
 */
const styles = StyleSheet.create({
  frame: { overflow: 'hidden', borderRadius: borderRadius.sm, backgroundColor: Colors.uiColor10 },
  picture: { position: 'absolute', width: '100%', height: '100%' },
});
