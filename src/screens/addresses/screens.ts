import * as routes from '@/navigation/routes';
import type { ScreenTable } from '@/navigation/screenTable';

import { AddAddressScreen } from './AddAddressScreen/AddAddressScreen';
import { AddressesScreen } from './AddressesScreen/AddressesScreen';

export const addressScreens = {
  [routes.ADDRESSES_SCREEN]: () => AddressesScreen,
  [routes.ADD_ADDRESS_SCREEN]: () => AddAddressScreen,
} satisfies ScreenTable;
