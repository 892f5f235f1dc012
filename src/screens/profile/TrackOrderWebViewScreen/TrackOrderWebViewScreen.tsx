/*
 * Opens the tracking address from the route's parameters in a web view.
 */
import { VqWebView } from '@/components/VqWebView';
import type { ScreenProps } from '@/navigation/parameters';

export const TrackOrderWebViewScreen = ({ route }: ScreenProps<'TrackOrderWebViewScreen'>) => (
  <VqWebView url={route.params.trackingUrl} />
);
