import { MembershipUpsellBanners } from '@/components/MembershipUpsellBanners';

import { NextShipment } from './NextShipment';
import { SubscriptionInfo } from './SubscriptionInfo';
import { UpcomingShipments } from './UpcomingShipments';
import type { PaidSubscription } from './payment';

export function ActiveSubscription({ subscription, payment }: PaidSubscription) {
  const { id, address, shipping_address_id } = subscription;
  return (
    <>
      <UpcomingShipments subscription={subscription} payment={payment} />
      <NextShipment subscription={subscription} payment={payment} />
      <MembershipUpsellBanners analyticsOrigin="Sub management" />
      <SubscriptionInfo
        subscriptionId={id}
        address={{ ...address, id: shipping_address_id }}
        payment={payment}
      />
    </>
  );
}
