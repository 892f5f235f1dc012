/*
 * Draws a cross as a button that floats over its parent; the caller's style is applied last, so it
 * can also override the padding.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native';

import { CrossIcon } from '@/assets/icons';
import { Image } from '@/components/Image';
import { TouchableOpacity } from '@/components/TouchableOpacity';
import { Colors, spacing } from '@/components/tokens';
import { strings } from '@/text/strings';

/** Lies in a corner, which its style names. */
export const CloseIcon = ({ onPress, style }: { onPress: () => void; style: StyleProp<ViewStyle> }) => (
  <TouchableOpacity
    role="button"
    accessibilityLabel={strings.CLOSE}
    onPress={onPress}
    style={[styles.button, style]}
  >
    <Image isLocalSvg source={CrossIcon} style={styles.cross} />
  </TouchableOpacity>
);

/**
 * The padding enlarges the touch area beyond the 20 by 20 cross, so offsets given by the caller
 * place that larger box.
 */
const styles = StyleSheet.create({
  button: { position: 'absolute', padding: spacing.sm },
  cross: { width: 20, height: 20, tintColor: Colors.textColor1 },
});
