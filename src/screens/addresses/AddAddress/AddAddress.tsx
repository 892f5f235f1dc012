import { useMemo } from 'react';
import { StyleSheet } from 'react-native';

import { Button } from '@/components/Button';
import { HeaderButton } from '@/components/Header';
import { Loader } from '@/components/Loader';
import { Screen } from '@/components/Screen';
import { Text } from '@/components/Text';
import { useOutcomeToast } from '@/components/Toast';
import { useCheckedForm, useValidator } from '@/components/form';
import { testIds } from '@/components/testIds';
import { Colors, spacing } from '@/components/tokens';
import { removeAddress, saveAddress } from '@/data/requests/account';
import { useAction } from '@/data/store/useAction';
import type { ScreenProps } from '@/navigation/parameters';
import { ADD_ADDRESS_SCREEN } from '@/navigation/routes';
import { useLeave } from '@/navigation/useLeave';
import { useSetNavigationOptions } from '@/navigation/useSetNavigationOptions';
import { confirm } from '@/platform/confirm';
import { buildSettings } from '@/platform/settings';
import { strings } from '@/text/strings';

import { useBillingStates } from '../useBillingStates';

import { AddressFields } from './AddressFields';
import type { AddressValues } from './addressValues';
import { addressConstraints, bodyOf, valuesOf } from './addressValues';

const texts = strings.ADD_ADDRESS;

export function AddAddress({ route }: ScreenProps<typeof ADD_ADDRESS_SCREEN>) {
  const address = route.params?.editAddress;
  const { states } = useBillingStates();
  const report = useOutcomeToast();
  const saving = useAction(saveAddress);
  const removal = useAction(removeAddress);
  const isBusy = saving.isRunning || removal.isRunning;
  const leave = useLeave();

  async function save(values: AddressValues) {
    const success = address ? strings.SUCCESS_MESSAGES.editSuccess : strings.ADDRESS.saveAddressSuccess;
    if (report(await saving.run(bodyOf(values, address?.id)), success)) leave();
  }

  async function remove(addressId: number) {
    const question = { title: texts.deleteAddress, message: texts.deleteConfirmation };
    if (!(await confirm({ ...question, no: strings.CANCEL, yes: texts.delete, isDestructive: true }))) return;
    if (report(await removal.run({ addressId }))) leave();
  }

  const form = useCheckedForm(valuesOf(address), save, useValidator(addressConstraints));
  const { submit } = form;
  useSetNavigationOptions(
    useMemo(
      () => ({
        title: address ? texts.edit : texts.addAddress,
        headerRight: () => (
          <HeaderButton
            withBoxStyle
            title={strings.SAVE}
            accessibilityHint={strings.ADDRESS.saveAddress}
            disabled={isBusy}
            onPress={submit}
          />
        ),
      }),
      [address, isBusy, submit],
    ),
  );

  if (isBusy) return <Loader fullScreen />;
  return (
    <Screen screenId={ADD_ADDRESS_SCREEN} isScrollView scrollViewProps={SCROLLING}>
      <AddressFields form={form} states={states} />
      {address &&
        (address.subs?.length ? (
          <Text type="P3_SLH" color={Colors.textColor4} style={styles.removal}>
            {strings.formatString(texts.cannotRemove, buildSettings.SUPPORT_EMAIL)}
          </Text>
        ) : (
          <Button
            large
            secondary
            title={texts.deleteAddress}
            testID={testIds.ADDRESS.button}
            style={styles.removal}
            onPress={() => remove(address.id)}
          />
        ))}
    </Screen>
  );
}

const styles = StyleSheet.create({
  form: { flex: 1, backgroundColor: Colors.uiColor1 },
  content: { padding: spacing.lg },
  removal: { marginTop: spacing.lg },
});
const SCROLLING = { style: styles.form, contentContainerStyle: styles.content };
