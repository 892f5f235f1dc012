/*
 * Draws the app's button from a set of flags: they pick entries of the style sheet, and the same
 * flags give the texts their look through buttonTextStyle. The content is one of three: a lone
 * spinner on a loading primary button, the caller's customContent, or image, title and subtitle.
 * Loading swallows presses without disabling the button, so its look stays that of an enabled one.
 */
import type { ReactNode } from 'react';
import type { StyleProp, TextStyle, TouchableOpacityProps, ViewStyle } from 'react-native';
import { ActivityIndicator, View } from 'react-native';

import type { ImageProps, ImageSource } from '@/components/Image';
import { Image } from '@/components/Image';
import { Text } from '@/components/Text';
import { TouchableOpacity } from '@/components/TouchableOpacity';
import type { TextVariant } from '@/components/tokens';
import { Colors } from '@/components/tokens';

import { buttonTextStyle, styles } from './styles';

export type ButtonProps = Omit<TouchableOpacityProps, 'onPress' | 'children'> & {
  /**
   * Called without the press event.
   */
  onPress: () => void;
  title?: string;
  /**
   * Drawn below the title in the same look but a smaller variant set; an empty one, like an empty
   * title, takes no room.
   */
  subTitle?: string;
  /** Takes the place of image and texts. */
  customContent?: ReactNode;
  image?: ImageSource;
  isLocalSvg?: boolean;
  defaultSource?: ImageProps['defaultSource'];
  textType?: TextVariant;
  /**
   * Has no fill, and an outline only together with large.
   */
  secondary?: boolean;
  /** As wide as its parent. */
  large?: boolean;
  /** Outlined on a transparent background. */
  inverseStyle?: boolean;
  noBorders?: boolean;
  /**
   * A secondary button keeps its title and gets the spinner beside it; a primary one gives up all
   * its content, customContent included.
   */
  loading?: boolean;
  disabledStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  imageStyle?: ImageProps['style'];
  /**
   * Laid over imageStyle while the button is disabled.
   */
  imageDisabledStyle?: ImageProps['style'];
};

export function Button({
  onPress,
  title = '',
  subTitle = '',
  customContent,
  image,
  isLocalSvg = false,
  defaultSource,
  textType = 'H3',
  secondary = false,
  large = false,
  inverseStyle = false,
  noBorders = false,
  disabled = false,
  loading = false,
  style,
  disabledStyle,
  textStyle,
  imageStyle,
  imageDisabledStyle,
  testID = 'button',
  ...rest
}: ButtonProps) {
  // Shared by title and subtitle. The caller's textStyle comes last and so wins even over the
  // disabled color. The double negation turns a null, which the touchable's prop allows, into
  // false.
  const textLook = [buttonTextStyle({ secondary, inverseStyle, disabled: !!disabled }), textStyle];

  // In the style list later entries win, so the order is the rule: kind, width, disabled, inverse,
  // borders, then the caller's style and last its disabledStyle. Moving an entry changes looks;
  // noBorders, for one, must follow the outlines that it removes. The remaining props are spread
  // after the button's own, so a caller's accessibilityLabel replaces the one made for loading.
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-busy={loading}
      // Its texts are gone meanwhile.
      accessibilityLabel={(loading && title) || undefined}
      testID={testID}
      disabled={disabled}
      onPress={() => !loading && onPress()}
      style={[
        styles.common,
        secondary ? styles.secondary : styles.primary,
        large && styles.fullWidth,
        large && secondary && styles.secondaryOutline,
        disabled && (secondary ? styles.secondaryDisabled : styles.primaryDisabled),
        inverseStyle && styles.inverseContainer,
        inverseStyle && disabled && styles.inverseDisabledContainer,
        noBorders && styles.noBorders,
        style,
        disabled && disabledStyle,
      ]}
      {...rest}
    >
      {loading && !secondary ? (
        <ActivityIndicator color={inverseStyle ? Colors.ctaColor2 : Colors.uiColor1} style={styles.spinner} />
      ) : (
        (customContent ?? (
          <>
            {image && (
              <Image
                source={image}
                style={[imageStyle, disabled && imageDisabledStyle]}
                defaultSource={defaultSource}
                isLocalSvg={isLocalSvg}
              />
            )}
            {title !== '' && (
              <View style={styles.viewSecondaryTitle}>
                <Text type={textType} style={textLook}>
                  {title}
                </Text>
                {loading && (
                  <ActivityIndicator
                    color={Colors.ctaColor2}
                    style={[styles.spinner, styles.loadingSecondary]}
                  />
                )}
              </View>
            )}
            {subTitle !== '' && (
              <Text type="P2" style={textLook}>
                {subTitle}
              </Text>
            )}
          </>
        ))
      )}
    </TouchableOpacity>
  );
}
