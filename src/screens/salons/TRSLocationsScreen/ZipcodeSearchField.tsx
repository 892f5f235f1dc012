/*
 * Takes a zip code over the top of the map and hands it to the parent, from the search key or from
 * the button. The text lives here and the parent learns of it on submitting; the loading flag
 * comes back from there and locks both ways until the search is over.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { svgIcons } from '@/assets/svgIcons';
import { Image } from '@/components/Image';
import { Loader } from '@/components/Loader';
import type { TextFieldProps } from '@/components/TextField';
import { TextField } from '@/components/TextField';
import { TouchableOpacity } from '@/components/TouchableOpacity';
import { Colors, containerStyles, spacing, textStyles } from '@/components/tokens';
import { strings } from '@/text/strings';

/**
 * The button is a square of this size, and the field's end padding is this plus a gap, so the
 * digits do not run beneath it.
 */
const TEXT_INPUT_HEIGHT = 48;
const SEARCH_ICON_SIZE = 28;
const LOADER_RADIUS = 16;

interface ZipcodeSearchFieldProps {
  /**
   * Passed on to the text field, so the parent can focus and blur it.
   */
  ref: TextFieldProps['ref'];
  isLoading: boolean;
  onSubmit: (zip: string) => void;
}

const texts = strings.ZIPCODE_SEARCH_FIELD;

export function ZipcodeSearchField({ ref, isLoading, onSubmit }: ZipcodeSearchFieldProps) {
  // Kept as text, or a code such as 02134 would lose its zero. Whatever is not a digit is dropped
  // on entry: "10 001-a" becomes "10001".
  const [zip, setZip] = useState('');
  // The check is needed for the keyboard's search key, which the button's disabled state does not
  // cover. Length is not checked, so an empty text is passed on as well.
  const submit = () => !isLoading && onSubmit(zip);
  return (
    <View style={styles.bar}>
      <TextField
        ref={ref}
        value={zip}
        readOnly={isLoading}
        placeholder={texts.placeholder}
        placeholderTextColor={Colors.textColor4}
        accessibilityLabel={texts.placeholder}
        inputMode="numeric"
        enterKeyHint="search"
        autoComplete="postal-code"
        style={styles.input}
        onChangeText={(text) => setZip(text.replace(/\D/g, ''))}
        onSubmitEditing={submit}
      />
      <TouchableOpacity
        role="button"
        aria-label={texts.search}
        disabled={isLoading}
        style={styles.button}
        onPress={submit}
      >
        {isLoading ? (
          <Loader circleRadius={LOADER_RADIUS} />
        ) : (
          <Image isLocalSvg source={svgIcons.SEARCH} style={styles.icon} />
        )}
      </TouchableOpacity>
    </View>
  );
}

/**
 * The bar is laid over the map and takes no room from it.
 */
const styles = StyleSheet.create({
  bar: { position: 'absolute', top: spacing.sm, left: spacing.sm, right: spacing.sm },
  input: {
    ...StyleSheet.flatten(textStyles.P1),
    // With it, an iPhone sets the text too low.
    lineHeight: undefined,
    height: TEXT_INPUT_HEIGHT,
    paddingStart: spacing['2xl'],
    paddingEnd: TEXT_INPUT_HEIGHT + spacing['2xs'],
    borderWidth: 1,
    borderColor: Colors.uiColor6,
    borderRadius: 4,
    backgroundColor: Colors.uiColor1,
  },
  button: {
    ...containerStyles.centerContainer,
    position: 'absolute',
    right: 0,
    width: TEXT_INPUT_HEIGHT,
    height: TEXT_INPUT_HEIGHT,
    borderRadius: 4,
    backgroundColor: Colors.brandColor1,
  },
  icon: { width: SEARCH_ICON_SIZE, height: SEARCH_ICON_SIZE, tintColor: Colors.uiColor1 },
});
