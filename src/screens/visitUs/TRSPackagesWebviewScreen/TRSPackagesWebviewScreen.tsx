import { goInstead } from '@/navigation/go';
import { SHOPPING_BAG_SCREEN } from '@/navigation/routes';

import { SalonPage } from '../SalonPage';

/** The bag takes this page's place, so that the way back from there skips it. */
export const TRSPackagesWebviewScreen = () => (
  <SalonPage
    name="service-packages"
    onMessage={(message) => message === 'add-cart' && goInstead(SHOPPING_BAG_SCREEN)}
  />
);
