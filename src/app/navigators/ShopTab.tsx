import type { ScreenProps } from '@/navigation/parameters';
import type { SHOP_SCREEN } from '@/navigation/routes';
import { ShopScreen } from '@/screens/shop/ShopScreen/ShopScreen';

import { laterDialog } from './laterCode';

const RateModal = laterDialog(({ parts }) => parts.RateModal());

/** The shop is there from the start, but its question after a purchase comes with the later screens. */
export const ShopTab = ({ route, navigation }: ScreenProps<typeof SHOP_SCREEN>) => (
  <ShopScreen>
    {route.params?.purchaseMade && (
      <RateModal onClose={() => navigation.setParams({ purchaseMade: false })} />
    )}
  </ShopScreen>
);
