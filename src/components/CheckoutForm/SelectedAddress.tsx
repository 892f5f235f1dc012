import { useSelector } from 'react-redux';

import type { CustomerAddress } from '@/data/records/address';
import { addressSelector } from '@/data/selectors/account';
import { go } from '@/navigation/go';
import { ADDRESSES_SCREEN } from '@/navigation/routes';
import { strings } from '@/text/strings';

import { SelectionRow } from './SelectionRow';

interface SelectedAddressProps {
  addressId?: number;
  onAddressSelected: (address: CustomerAddress) => void;
}

export function SelectedAddress({ addressId, onAddressSelected }: SelectedAddressProps) {
  const { addresses } = useSelector(addressSelector);
  const address = Object.values(addresses ?? {}).find(({ id }) => id === addressId);
  return (
    <SelectionRow<CustomerAddress>
      label={strings.CHECKOUT.shippingAddress}
      value={address ? `${address.street_1}, ${address.city}` : strings.CHECKOUT.selectShippingAddress}
      openChoices={(answer) => go(ADDRESSES_SCREEN, { addressId: address?.id, onAddressSelected: answer })}
      onSelected={onAddressSelected}
    />
  );
}
