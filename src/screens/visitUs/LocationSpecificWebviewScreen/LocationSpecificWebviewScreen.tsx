import { SitePage } from '@/components/SitePage';
import { visitUsTestIds } from '@/components/testIds';

export const LocationSpecificWebviewScreen = () => (
  <SitePage path="/tressary/location-specific" testID={visitUsTestIds.WEBVIEW_SCREEN} />
);
