/*
 * Draws a pressable header item that shows a title or, without one, an image. The title also
 * decides the touch margin, the default label and the plain style, while the box style replaces
 * the plain look. A press passes a focus check before it reaches the caller.
 */
import { NavigationContext } from '@react-navigation/native';
import { useContext } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native';

import type { ImageProps, ImageSource } from '@/components/Image';
import { Image } from '@/components/Image';
import { Text } from '@/components/Text';
import { TouchableOpacity } from '@/components/TouchableOpacity';
import { Colors, containerStyles } from '@/components/tokens';
import { strings } from '@/text/strings';

interface HeaderButtonProps {
  onPress?: () => void;
  accessibilityHint?: string;
  /**
   * Falls back to the title and then to the text for closing, so an icon with another meaning
   * needs a label of its own.
   */
  accessibilityLabel?: string;
  title?: string;
  /** Shown where there is no title. */
  image?: ImageSource;
  isLocalSvg?: boolean;
  imageStyle?: ImageProps['style'];
  /**
   * Has no effect together with withBoxStyle, which picks its own list of styles.
   */
  style?: StyleProp<ViewStyle>;
  disabled?: boolean;
  /** A filled box with a white title. */
  withBoxStyle?: boolean;
  testID?: string;
}

/** A second press, while its screen leaves, does nothing. */
export function HeaderButton({
  onPress,
  accessibilityHint,
  title = '',
  accessibilityLabel = title || strings.CLOSE,
  image,
  isLocalSvg,
  imageStyle,
  style,
  disabled = false,
  withBoxStyle = false,
  testID,
}: HeaderButtonProps) {
  // Read from the context because useNavigation throws outside a navigator. There the value is
  // undefined, and undefined !== false lets the press through. Inside a navigator, a screen
  // without the focus gives false and stops it.
  const navigation = useContext(NavigationContext);
  return (
    <TouchableOpacity
      accessible
      role="button"
      accessibilityLabel={accessibilityLabel}
      accessibilityHint={accessibilityHint}
      disabled={disabled}
      testID={testID}
      // Titles have room around them, icons don't.
      hitSlop={title ? 7 : 13}
      style={withBoxStyle ? [styles.box, disabled && styles.disabledBox] : [!!title && styles.plain, style]}
      onPress={() => navigation?.isFocused() !== false && onPress?.()}
    >
      {title ? (
        <Text
          type="H3"
          style={[
            styles.title,
            withBoxStyle ? styles.boxedTitle : styles.plainTitle,
            disabled && !withBoxStyle && styles.disabledTitle,
          ]}
        >
          {title}
        </Text>
      ) : (
        image && <Image source={image} isLocalSvg={isLocalSvg} style={imageStyle} />
      )}
    </TouchableOpacity>
  );
}

/**
 * A disabled box changes its background and keeps the title's colour; a disabled plain button
 * changes the title's colour instead.
 */
const styles = StyleSheet.create({
  box: {
    ...containerStyles.centerContainer,
    padding: 10,
    marginHorizontal: 8,
    borderRadius: 4,
    backgroundColor: Colors.ctaColor1,
  },
  // With the title's padding, the word ends where the content below does.
  plain: { marginRight: 8 },
  disabledBox: { backgroundColor: Colors.uiColor5 },
  title: { textTransform: 'uppercase' },
  boxedTitle: { color: Colors.uiColor1 },
  plainTitle: { color: Colors.ctaColor2, padding: 8 },
  disabledTitle: { color: Colors.uiColor6 },
});
