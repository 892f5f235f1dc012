/*
 * Shows the gift card page of the site, and opens the app's own bag once that page reaches /cart.
 */
import { SitePage } from '@/components/SitePage';
import { testIds } from '@/components/testIds';
import { goInstead } from '@/navigation/go';
import { SHOPPING_BAG_SCREEN } from '@/navigation/routes';

export const GiftCardWebviewScreen = () => (
  <SitePage
    path="/shopping/giftcard"
    testID={testIds.SUBSCRIPTION.checkoutScreen}
    handOver={{ atPath: '/cart', to: () => goInstead(SHOPPING_BAG_SCREEN) }}
  />
);
