import { SitePage } from '@/components/SitePage';
import { visitUsTestIds } from '@/components/testIds';
import { goInstead } from '@/navigation/go';
import { SHOPPING_BAG_SCREEN } from '@/navigation/routes';

/** The bag takes this page's place, so that the way back from there skips it. */
export const TRSPackagesWebviewScreen = () => (
  <SitePage
    path="/tressary/service-packages"
    testID={visitUsTestIds.WEBVIEW_SCREEN}
    handOver={{ onMessage: 'add-cart', to: () => goInstead(SHOPPING_BAG_SCREEN) }}
  />
);
