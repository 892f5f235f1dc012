/*
 * Draws a row with a close button, an optional title and a position counter, kept clear of the
 * device's top inset. It holds no state: the parent supplies the position and decides what a press
 * on the close button does.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { images } from '@/assets/images';
import { Image } from '@/components/Image';
import { Text } from '@/components/Text';
import { TouchableOpacity } from '@/components/TouchableOpacity';
import { Colors, containerStyles, DEFAULT_HORIZONTAL_SEPARATION } from '@/components/tokens';
import { strings } from '@/text/strings';

interface ImageViewHeaderProps {
  title?: string;
  /**
   * Counts from zero; the counter adds one, so index 0 of 5 pictures reads "1/5".
   */
  imageIndex: number;
  totalImageCount: number;
  onRequestClose: () => void;
}

export function ImageViewHeader({
  title,
  imageIndex,
  totalImageCount,
  onRequestClose,
}: ImageViewHeaderProps) {
  // The inset differs per device, so it is added at render time instead of in the static styles:
  // an inset of 47 gives a top margin of 57.
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.header, { marginTop: top + 10 }]}>
      <TouchableOpacity role="button" aria-label={strings.CLOSE} hitSlop={10} onPress={onRequestClose}>
        <Image source={images.WHITE_CLOSE_ICON} style={styles.close} />
      </TouchableOpacity>
      {title && (
        <Text type="H2" color={Colors.uiColor1} textAlign="center" style={styles.title}>
          {title}
        </Text>
      )}
      <Text type="H2" color={Colors.uiColor1}>
        {imageIndex + 1}/{totalImageCount}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    ...containerStyles.centerSpacedRowContainer,
    marginHorizontal: DEFAULT_HORIZONTAL_SEPARATION,
  },
  close: { width: 24, height: 24 },
  title: { flexShrink: 1, width: '80%' },
});
