/*
 * Lets the customer type a tip and hands it back as a number through the callback in the route's
 * parameters. The typed text lives in local state and passes through asAmountText, which keeps it
 * to the form of an amount. Nothing is handed over while typing: only Done in the header calls the
 * callback, and then goes back.
 */
import { useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { HeaderButton } from '@/components/Header';
import { Input } from '@/components/Input';
import { spacing } from '@/components/tokens';
import type { ScreenProps } from '@/navigation/parameters';
import type { SET_SERVICE_TIP_SCREEN } from '@/navigation/routes';
import { strings } from '@/text/strings';

import { asAmountText } from '../tipRules';

const texts = strings.CHECKOUT.SET_SERVICE_TIP;

/** Takes a tip of the customer's own choosing. */
export function SetServiceTipScreen({ route, navigation }: ScreenProps<typeof SET_SERVICE_TIP_SCREEN>) {
  const { selectedTip, onAmountSelect } = route.params;
  // Kept as text, since a number could not hold a half typed "12." while the decimals are still to
  // come.
  const [amount, setAmount] = useState(String(selectedTip));
  const [isActive, setIsActive] = useState(false);

  // An empty field gives 0 as well, so clearing it and pressing Done takes the tip away.
  const finish = () => {
    // A point alone is no number.
    onAmountSelect?.(Number(amount) || 0);
    navigation.goBack();
  };
  // It has no dependency list on purpose: finish closes over amount, so the header needs a new
  // button after each render. Set only once, Done would hand over the tip the screen opened with.
  useLayoutEffect(() => {
    navigation.setOptions({
      title: texts.title,
      headerLeft: () => null,
      headerRight: () => (
        <HeaderButton
          withBoxStyle
          title={strings.DONE}
          accessibilityLabel={strings.COMMON.doneAccessibility}
          accessibilityHint={strings.COMMON.doneAccessibility}
          onPress={finish}
        />
      ),
    });
  });

  return (
    <View style={styles.page}>
      <Input
        label={texts.amount}
        accessibilityLabel={texts.amount}
        accessibilityHint={texts.amount}
        testID="amount-input"
        keyboardType="decimal-pad"
        autoCapitalize="none"
        displayError={false}
        value={amount}
        formatter={asAmountText}
        onChangeText={setAmount}
        active={isActive}
        onFocus={() => setIsActive(true)}
        onBlur={() => setIsActive(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { padding: spacing.lg } });
