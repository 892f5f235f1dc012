/*
 * Puts a visible bar inside a larger touchable, which handles the press and carries the
 * accessibility props. The caller's `style` goes to the touchable and `innerStyle` to the bar.
 * While loading, a spinner takes the place of the title and presses are blocked.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import type { ImageSource } from '@/components/Image';
import { Image } from '@/components/Image';
import { Text } from '@/components/Text';
import { TouchableOpacity } from '@/components/TouchableOpacity';
import { borderRadius, Colors, containerStyles, spacing } from '@/components/tokens';

interface ShortButtonProps {
  title: string;
  onPress?: () => void;
  image?: ImageSource;
  style?: StyleProp<ViewStyle>;
  innerStyle?: StyleProp<ViewStyle>;
  /** Outlined on a transparent background. */
  inverseStyle?: boolean;
  /**
   * Blocks presses and greys the bar, whereas `loading` blocks them and leaves the background as
   * it is.
   */
  disabled?: boolean;
  loading?: boolean;
  /**
   * Falls back on the title, so the button keeps its spoken name while the spinner replaces the
   * text.
   */
  accessibilityLabel?: string;
  accessibilityHint?: string;
  testID?: string;
}

/** The low button of a card, with a touch area higher than itself. */
export function ShortButton({
  title,
  onPress,
  image,
  style,
  innerStyle,
  inverseStyle = false,
  disabled = false,
  loading = false,
  accessibilityLabel = title,
  accessibilityHint,
  testID = 'short-button',
}: ShortButtonProps) {
  // Shared by title and spinner, so the swap between them doesn't change the colour.
  const color = inverseStyle ? Colors.ctaColor2 : Colors.uiColor1;
  // Later styles win in the bar: `innerStyle` can't override the inverse or disabled look, and a
  // button that is both gets the grey background but keeps its outline.
  return (
    <TouchableOpacity
      role="button"
      accessibilityLabel={accessibilityLabel}
      accessibilityHint={accessibilityHint}
      aria-busy={loading}
      testID={testID}
      disabled={disabled || loading}
      style={[styles.touchArea, style]}
      onPress={onPress}
    >
      <View style={[styles.bar, innerStyle, inverseStyle && styles.inverse, disabled && styles.disabled]}>
        {image && <Image source={image} style={styles.image} />}
        {loading ? (
          <ActivityIndicator size="small" color={color} />
        ) : (
          <Text type="H3" color={color} style={styles.title}>
            {title}
          </Text>
        )}
      </View>
    </TouchableOpacity>
  );
}

/**
 * The bar is 34 high in a touch area of at least 44, which leaves 5 above and 5 below it when
 * centred.
 */
const styles = StyleSheet.create({
  touchArea: { minWidth: 44, minHeight: 44, justifyContent: 'center' },
  bar: {
    ...containerStyles.centerRowContainer,
    height: 34,
    paddingHorizontal: spacing.sm,
    borderRadius: borderRadius.sm,
    backgroundColor: Colors.ctaColor1,
  },
  inverse: { backgroundColor: 'transparent', borderWidth: 1, borderColor: Colors.ctaColor2 },
  disabled: { backgroundColor: Colors.uiColor6 },
  image: { width: 16, height: 16, marginRight: spacing.sm },
  title: { textTransform: 'uppercase' },
});
