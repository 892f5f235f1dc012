import { useMemo, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';

import { Button } from '@/components/Button';
import { HeaderButton } from '@/components/Header';
import { Loaded } from '@/components/Loaded';
import { useRenewedRequest } from '@/components/PullToRefreshScrollView';
import { Screen } from '@/components/Screen';
import { testIds } from '@/components/testIds';
import { spacing } from '@/components/tokens';
import { getAddresses } from '@/data/requests/account';
import { addressSelector } from '@/data/selectors/account';
import { go } from '@/navigation/go';
import type { ScreenProps } from '@/navigation/parameters';
import { ADD_ADDRESS_SCREEN, ADDRESSES_SCREEN } from '@/navigation/routes';
import { usePickerCallback } from '@/navigation/usePickerCallback';
import { useSetNavigationOptions } from '@/navigation/useSetNavigationOptions';
import { RefreshControl } from '@/platform/RefreshControl';
import { strings } from '@/text/strings';

import { AddressChoice, AddressRow } from './AddressRows';

const texts = strings.ADDRESS;
const ADDRESSES = getAddresses();

/** The address book or, for whoever gives a callback, the choice of one address. */
export function AddressesScreen({ route: { params = {} } }: ScreenProps<typeof ADDRESSES_SCREEN>) {
  const handOver = usePickerCallback(params.editing ? undefined : params.onAddressSelected);
  const { request, refresh } = useRenewedRequest(ADDRESSES);
  const { addresses } = useSelector(addressSelector);
  const [chosenId, setChosenId] = useState(params.addressId);
  // Whole numbers as keys come in ascending order.
  const book = addresses && Object.values(addresses);
  const chosen = book?.find(({ id }) => id === Number(chosenId)) ?? book?.[0];

  useSetNavigationOptions(
    useMemo(
      () => ({
        title: handOver ? texts.changeAddress : strings.PROFILE.addressBook,
        headerRight: () =>
          handOver && (
            <HeaderButton
              title={strings.CONFIRM}
              accessibilityHint={texts.confirmAddressAccessibilityHint}
              disabled={!chosen}
              onPress={() => chosen && handOver(chosen)}
            />
          ),
      }),
      [handOver, chosen],
    ),
  );

  return (
    <Loaded request={request} data={request.status === 'ERROR' ? undefined : book}>
      {(entries) => (
        <Screen
          screenId={ADDRESSES_SCREEN}
          isScrollView
          refreshControl={<RefreshControl {...refresh} />}
          scrollViewProps={{ contentContainerStyle: styles.content }}
        >
          {entries.map((address, index) =>
            handOver ? (
              <AddressChoice
                key={address.id}
                address={address}
                isChosen={address === chosen}
                isLast={index === entries.length - 1}
                onPress={() => setChosenId(address.id)}
              />
            ) : (
              <AddressRow
                key={address.id}
                address={address}
                onPress={() => go(ADD_ADDRESS_SCREEN, { editAddress: address })}
              />
            ),
          )}
          <Button
            large
            inverseStyle
            title={strings.ADD_ADDRESS.addAddress}
            testID={testIds.ADDRESS.button}
            style={styles.add}
            onPress={() => go(ADD_ADDRESS_SCREEN)}
          />
        </Screen>
      )}
    </Loaded>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: spacing.lg, paddingBottom: spacing['2xl'] },
  add: { marginTop: spacing['2xl'] },
});
