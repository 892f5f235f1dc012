/*
 * Draws one payment method as a row with a radio button. It keeps no state: the parent says
 * whether the row is chosen and hears of a press.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { RadioButton } from '@/components/RadioButton';
import { Colors, spacing } from '@/components/tokens';
import type { PaymentProfileRecord } from '@/data/records/payment';

import { spokenName } from './spokenName';

type MethodChoiceProps = PropsWithChildren<{
  /**
   * Used only for the label; what is seen comes from the children, so both must describe the same
   * method.
   */
  method: PaymentProfileRecord;
  /**
   * Nothing here clears the other rows, so the parent must set this on one at a time.
   */
  isChosen: boolean;
  /**
   * Gets no method passed, so the parent binds it.
   */
  onPress: () => void;
}>;

/** One of the methods that could take over. */
export const MethodChoice = ({ method, isChosen, onPress, children }: MethodChoiceProps) => (
  <RadioButton
    circled
    active={isChosen}
    label={spokenName(method)}
    style={styles.row}
    checkboxStyle={styles.radio}
    onValueChange={onPress}
  >
    <View style={styles.method}>{children}</View>
  </RadioButton>
);

const styles = StyleSheet.create({
  row: {
    paddingTop: spacing.lg,
    paddingBottom: spacing.lg,
    borderBottomWidth: 1,
    borderColor: Colors.uiColor5,
  },
  radio: { marginTop: spacing['5xs'], marginRight: spacing.sm },
  method: { flex: 1 },
});
