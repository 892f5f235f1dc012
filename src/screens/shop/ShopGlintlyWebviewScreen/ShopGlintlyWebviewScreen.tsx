/*
 * Shows a shopping page of the site and moves on to the shopping bag when it reports 'add-cart'.
 */
import { SitePage } from '@/components/SitePage';
import { testIds } from '@/components/testIds';
import { goInstead } from '@/navigation/go';
import { SHOPPING_BAG_SCREEN } from '@/navigation/routes';

export const ShopGlintlyWebviewScreen = () => (
  <SitePage
    path="/shopping/glintly"
    testID={testIds.TRS_PACKAGES_WEBVIEW.screen}
    handOver={{ onMessage: 'add-cart', to: () => goInstead(SHOPPING_BAG_SCREEN) }}
  />
);
