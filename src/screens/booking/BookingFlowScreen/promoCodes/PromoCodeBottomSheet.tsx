/*
 * Takes a promo code in a bottom sheet, has it validated and asks the host to close the sheet once
 * that succeeds. The form holds the typed text and hands it to the validation together with a
 * callback; when that runs, the code travels up to the sheet, which keeps it and calls onClose. A
 * dismissal takes the same path with an empty code, so nothing is kept. Visibility stays with the
 * host.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { svgIcons } from '@/assets/svgIcons';
import { BottomSheet, SheetScrollView } from '@/components/BottomSheet';
import { Button } from '@/components/Button';
import { Image } from '@/components/Image';
import { Input } from '@/components/Input';
import { Text } from '@/components/Text';
import { Colors, spacing } from '@/components/tokens';
import { useValidatePromoCode } from '@/data/booking/promoCodes';
import { strings } from '@/text/strings';

const MAX_CODE_LENGTH = 25;
/**
 * Serves twice: as the width of the button laid over the field's right end, and as the field's
 * right padding. Both must stay equal, or typed text runs beneath the button.
 */
const BUTTON_WIDTH = 92;

const texts = strings.PROMO_CODE_BOTTOM_SHEET;

/** Opens again with a code that was accepted; dismissed, it opens empty. */
export function PromoCodeBottomSheet({ isVisible, onClose }: { isVisible: boolean; onClose: () => void }) {
  const [keptCode, setKeptCode] = useState('');
  const close = (code: string) => {
    setKeptCode(code);
    onClose();
  };

  return (
    <BottomSheet title={texts.headerTitle} isVisible={isVisible} onDismiss={() => close('')}>
      <PromoCodeForm initialCode={keptCode} onApplied={close} />
    </BottomSheet>
  );
}

function PromoCodeForm({
  initialCode,
  onApplied,
}: {
  initialCode: string;
  onApplied: (code: string) => void;
}) {
  // The initial code is read when the form mounts; a later change of the prop doesn't touch what
  // is in the field.
  const [code, setCode] = useState(initialCode);
  const [isActive, setActive] = useState(false);
  const { validate, errorMessage, isLoading } = useValidatePromoCode();
  // The callback closes over the code as it was at submission, so that text is reported even if
  // the field has been edited since.
  const submit = () => validate(code, () => onApplied(code));

  return (
    <SheetScrollView contentContainerStyle={styles.content}>
      <Image isLocalSvg source={svgIcons.DIAMONDS} style={styles.icon} />
      <Text type="H2">{texts.title}</Text>
      <Text>{texts.subtitle}</Text>
      <View style={styles.field}>
        <Input
          touched
          label={texts.textFieldLabel}
          accessibilityLabel={texts.textFieldLabel}
          accessibilityHint={texts.textFieldLabel}
          value={code}
          onChangeText={setCode}
          onSubmitEditing={submit}
          error={errorMessage}
          active={isActive}
          onFocus={() => setActive(true)}
          onBlur={() => setActive(false)}
          maxLength={MAX_CODE_LENGTH}
          autoCapitalize="characters"
          autoCorrect={false}
          style={styles.input}
        />
        <Button
          secondary
          title={isLoading ? texts.applyBtnLoading : texts.applyBtn}
          disabled={isLoading || !code.trim()}
          onPress={submit}
          style={styles.apply}
        />
      </View>
    </SheetScrollView>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: spacing['4xs'], paddingHorizontal: spacing.lg },
  icon: { width: 48, height: 48, marginBottom: spacing['4xs'], tintColor: Colors.ctaColor1 },
  field: { alignSelf: 'stretch', marginTop: spacing.sm },
  input: { paddingRight: BUTTON_WIDTH },
  apply: { position: 'absolute', top: 2, right: 0, width: BUTTON_WIDTH },
});
