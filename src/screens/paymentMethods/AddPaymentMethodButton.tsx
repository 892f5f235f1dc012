/*
 * A secondary button for adding a payment method, with its title, hint and test ID already set.
 */
import { StyleSheet } from 'react-native';

import type { ButtonProps } from '@/components/Button';
import { Button } from '@/components/Button';
import { testIds } from '@/components/testIds';
import { spacing } from '@/components/tokens';
import { strings } from '@/text/strings';

const texts = strings.PAYMENT_METHODS_SCREEN;

/**
 * The rest is spread last, so whatever a caller passes beats the presets. The style is taken out
 * beforehand, as it would otherwise replace the margin instead of adding to it.
 */
export const AddPaymentMethodButton = ({
  title = texts.addPaymentMethodButton,
  style,
  ...rest
}: ButtonProps) => (
  <Button
    secondary
    title={title}
    accessibilityLabel={title}
    accessibilityHint={texts.addPaymentMethodHint}
    testID={testIds.PAYMENT_METHODS_SCREEN.addPaymentMethodButton}
    style={[styles.button, style]}
    {...rest}
  />
);

const styles = StyleSheet.create({ button: { marginTop: spacing['2xs'] } });
