import { StyleSheet, View } from 'react-native';

import { Image } from '@/components/Image';
import { LinearGradient } from '@/components/LinearGradient';
import { Text } from '@/components/Text';
import { borderRadius, Colors, responsiveValue, spacing } from '@/components/tokens';

/** A product's name and a line about it, beside its picture. */
export const SeeMyColorHeader = ({ image, name, text }: { image?: string; name?: string; text?: string }) => (
  <LinearGradient
    colors={[Colors.uiColor12, Colors.uiColor10]}
    start={LEFT}
    end={RIGHT}
    style={styles.banner}
  >
    <View style={styles.texts}>
      <Text type="H1" numberOfLines={3} style={styles.name}>
        {name}
      </Text>
      {!!text && (
        <Text type="H3" numberOfLines={4} color={Colors.brandColor2} style={styles.text}>
          {text}
        </Text>
      )}
    </View>
    <View style={styles.frame}>
      {!!image && <Image source={{ uri: image }} resizeMode="cover" style={styles.picture} />}
    </View>
  </LinearGradient>
);

const LEFT = { x: 0, y: 0 };
const RIGHT = { x: 1, y: 0 };
// The longest word of a shade's name has to fit beside the picture.
const NAME_SIZE = responsiveValue({ sm: 18, md: 24, lg: 26 });

const styles = StyleSheet.create({
  banner: { height: 214, flexDirection: 'row', overflow: 'hidden', borderRadius: borderRadius.sm },
  texts: { flex: 1, justifyContent: 'center', gap: spacing['2xs'], paddingHorizontal: spacing.sm },
  name: { fontSize: NAME_SIZE, lineHeight: NAME_SIZE * 1.15, textTransform: 'uppercase' },
  text: { textTransform: 'uppercase' },
  frame: { width: '44%' },
  picture: { width: '100%', height: '100%' },
});
