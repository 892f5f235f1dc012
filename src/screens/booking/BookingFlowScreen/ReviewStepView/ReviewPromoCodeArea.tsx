/*
 * Takes a promo code and hands it to the shared validation. The typed text lives here, while the
 * error and loading state come from useValidatePromoCode. The caller is told of each submission
 * but not of its result.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button';
import { Input } from '@/components/Input';
import { spacing } from '@/components/tokens';
import { useValidatePromoCode } from '@/data/booking/promoCodes';
import { strings } from '@/text/strings';

const placeholder = strings.REVIEW_STEP_VIEW.enterPromoCodePlaceholder;
const { apply } = strings.COMMON;

export function ReviewPromoCodeArea({ onApplyCodeTap }: { onApplyCodeTap: () => void }) {
  const [code, setCode] = useState('');
  const { validate, errorMessage, isLoading } = useValidatePromoCode();

  function submit() {
    // The keyboard's send key calls this as well as the button, so the check keeps a second
    // submission out while the first is running.
    if (isLoading) return;
    // The field is emptied only when validate runs this callback; until then the typed code stays
    // for correction. onApplyCodeTap below runs at once, without waiting for it.
    validate(code, () => setCode(''));
    onApplyCodeTap();
  }

  return (
    <View style={styles.row}>
      <Input
        active
        touched
        placeholder={placeholder}
        accessibilityLabel={placeholder}
        accessibilityHint={placeholder}
        value={code}
        onChangeText={setCode}
        onSubmitEditing={submit}
        error={errorMessage}
        autoCapitalize="characters"
        autoCorrect={false}
        returnKeyType="send"
        style={styles.input}
        wrapperStyle={styles.field}
      />
      <Button
        large
        secondary
        title={apply}
        accessibilityLabel={apply}
        accessibilityHint={apply}
        loading={isLoading}
        onPress={submit}
        style={styles.button}
      />
    </View>
  );
}

/**
 * Shared by field and button so that they line up. The button is pinned to the top of the row, so
 * it stays beside the field when an error text makes that side taller. The field takes three parts
 * of the width and the button one.
 */
const HEIGHT = 44;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing['2xs'] },
  field: { flex: 3, marginBottom: 0 },
  input: { height: HEIGHT, paddingTop: 0, paddingBottom: 0, paddingHorizontal: spacing.lg },
  button: { flex: 1, alignSelf: 'flex-start', height: HEIGHT, paddingVertical: 0 },
});
