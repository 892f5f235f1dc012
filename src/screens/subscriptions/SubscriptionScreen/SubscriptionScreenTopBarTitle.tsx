import { HeaderTitle } from '@/components/Header';
import { strings } from '@/text/strings';

export const SubscriptionScreenTopBarTitle = ({ subtitle }: { subtitle: string }) => (
  <HeaderTitle title={strings.SUBSCRIPTION.singleTitle} subtitle={subtitle} />
);
