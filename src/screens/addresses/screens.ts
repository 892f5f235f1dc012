import * as routes from '@/navigation/routes';
import type { ScreenTable } from '@/navigation/screenTable';

import { AddAddress } from './AddAddress/AddAddress';
import { AddressesScreen } from './AddressesScreen/AddressesScreen';

export const addressScreens = {
  [routes.ADDRESSES_SCREEN]: () => AddressesScreen,
  [routes.ADD_ADDRESS_SCREEN]: () => AddAddress,
} satisfies ScreenTable;
