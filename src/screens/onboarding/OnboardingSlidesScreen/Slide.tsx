/*
 * Draws one onboarding slide, a picture with up to four texts below it. Sizes depend on the
 * screen's height through responsiveValueByHeight and are worked out once, when the module loads,
 * so they don't follow a later change of the window.
 */
import { StyleSheet, View } from 'react-native';

import type { ImageSource } from '@/components/Image';
import { Image } from '@/components/Image';
import { Text } from '@/components/Text';
import { Colors, responsiveValueByHeight, SCREEN_HEIGHT, spacing } from '@/components/tokens';

/**
 * Any of the texts may be missing. The spacing below a text belongs to its own style, so it goes
 * away together with the text.
 */
interface SlideProps {
  slideImage: ImageSource;
  mainTitle?: string;
  title?: string;
  message?: string;
  subMessage?: string;
  testID?: string;
}

export function Slide({ slideImage, mainTitle, title, message, subMessage, testID }: SlideProps) {
  return (
    <View testID={testID} style={styles.slide}>
      <Image source={slideImage} style={styles.picture} />
      <View style={styles.texts}>
        {mainTitle && (
          <Text type="H1_KAPRA" style={styles.mainTitle}>
            {mainTitle}
          </Text>
        )}
        {title && (
          <Text type="H2" style={styles.title}>
            {title}
          </Text>
        )}
        {message && (
          <Text type="P1_SLH" style={styles.message}>
            {message}
          </Text>
        )}
        {subMessage && (
          <Text type="P2" style={styles.subMessage}>
            {subMessage}
          </Text>
        )}
      </View>
    </View>
  );
}

/**
 * The line height follows at 1.25 times this: 16 gives 20, and 20 gives 25.
 */
const titleSize = responsiveValueByHeight({ sm: 16, md: 20, lg: 20 });
/**
 * Here the line height is a fixed 6 more: 14 gives 20, and 16 gives 22.
 */
const messageSize = responsiveValueByHeight({ sm: 14, md: 16, lg: 16 });

/**
 * The picture's height is a share of the screen, so at 0.49 a screen 800 high gives it 392. Its
 * negative top margins pull it upwards in the two larger sizes, and "contain" shows it whole
 * whatever its proportions.
 */
const styles = StyleSheet.create({
  slide: { flex: 1 },
  // In a low window it leaves the texts the room they need.
  picture: {
    flexShrink: 1,
    width: '100%',
    height: SCREEN_HEIGHT * responsiveValueByHeight({ sm: 0.42, md: 0.49, lg: 0.49 }),
    marginTop: responsiveValueByHeight({ sm: 0, md: -20, lg: -40 }),
    resizeMode: 'contain',
  },
  texts: {
    marginTop: spacing['2xl'],
    marginHorizontal: responsiveValueByHeight({ sm: spacing.lg, md: spacing['2xl'], lg: spacing['2xl'] }),
  },
  mainTitle: {
    color: Colors.brandColor1,
    fontSize: responsiveValueByHeight({ sm: 50, md: 56, lg: 56 }),
    lineHeight: 58,
  },
  title: {
    fontSize: titleSize,
    lineHeight: titleSize * 1.25,
    letterSpacing: 1.6,
    marginBottom: spacing['2xs'],
  },
  message: {
    color: Colors.textColor2,
    fontSize: messageSize,
    lineHeight: messageSize + 6,
    letterSpacing: 0.4,
    marginBottom: spacing.sm,
  },
  subMessage: { color: Colors.textColor4, letterSpacing: 0.4 },
});
