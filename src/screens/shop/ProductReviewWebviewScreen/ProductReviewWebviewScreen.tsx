import { SitePage } from '@/components/SitePage';
import { testIds } from '@/components/testIds';
import type { ScreenProps } from '@/navigation/parameters';
import type { PRODUCT_REVIEW_WEBVIEW } from '@/navigation/routes';

/** A link names the code, and the page opens with the customer's session: it must stay one step of the path. */
const segment = (code = '') => (/^\.\.?$/.test(code) ? '' : encodeURIComponent(code));

export const ProductReviewWebviewScreen = ({ route }: ScreenProps<typeof PRODUCT_REVIEW_WEBVIEW>) => (
  <SitePage
    path={`/product/${segment(route.params?.productCode)}/review`}
    testID={testIds.PRODUCT_REVIEW_WEBVIEW.screen}
  />
);
