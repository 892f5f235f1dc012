/*
 * Shows the cancel page for one subscription and goes back when it is done.
 */
import { CancelPage } from '@/components/CancelPage';
import type { ScreenProps } from '@/navigation/parameters';
import type { CANCEL_PRODUCT_SUBSCRIPTION_SCREEN } from '@/navigation/routes';

export function CancelProductSubscriptionScreen({
  route: { params },
  navigation,
}: ScreenProps<typeof CANCEL_PRODUCT_SUBSCRIPTION_SCREEN>) {
  // Encoded so that the id stays one path segment: 'a/b' becomes 'a%2Fb'.
  const page = `/dashboard/subscriptions/edit-subscription/${encodeURIComponent(params.subscriptionId)}/`;
  return <CancelPage path={`${page}cancel-reasons`} donePaths={[page]} onDone={navigation.goBack} />;
}
