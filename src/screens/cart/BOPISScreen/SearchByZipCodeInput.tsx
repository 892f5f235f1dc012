import { useState } from 'react';
import { AccessibilityInfo, StyleSheet } from 'react-native';

import { Input } from '@/components/Input';
import { Colors } from '@/components/tokens';
import { strings } from '@/text/strings';
import { ZIP_CODE_PATTERN } from '@/text/validation';

const texts = strings.BOPIS_SCREEN;

/** Searches on the return key, for zip codes only. */
export function SearchByZipCodeInput({ onSearch }: { onSearch: (zipCode: string) => void }) {
  const [text, setText] = useState('');
  const [isFocused, setFocused] = useState(false);
  const [isRefused, setRefused] = useState(false);

  const submit = () => {
    const zipCode = text.trim();
    const isValid = ZIP_CODE_PATTERN.test(zipCode);
    setRefused(!isValid);
    if (isValid) onSearch(zipCode);
    else AccessibilityInfo.announceForAccessibility(texts.invalidZipCode);
  };

  return (
    <Input
      value={text}
      label={texts.searchByZipCodeLabel}
      accessibilityLabel={texts.searchByZipCodeLabel}
      accessibilityHint={texts.searchByZipCodeHint}
      autoComplete="postal-code"
      keyboardType="numbers-and-punctuation"
      returnKeyType="go"
      active={isFocused}
      touched={isRefused}
      error={texts.invalidZipCode}
      onChangeText={setText}
      onFocus={() => setFocused(true)}
      onBlur={() => setFocused(false)}
      onSubmitEditing={submit}
      activeStyle={styles.focused}
    />
  );
}

const styles = StyleSheet.create({
  // The ring lies inside the border, so that the text stays where it is.
  focused: { borderColor: Colors.ctaColor1, boxShadow: `inset 0 0 0 1px ${Colors.ctaColor1}` },
});
