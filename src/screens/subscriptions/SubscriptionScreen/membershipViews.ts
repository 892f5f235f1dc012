import type { ComponentType } from 'react';

import type { PaymentProfileRecord } from '@/data/records/payment';
import type { StoredSubscription } from '@/data/records/storedSubscription';
import type { PlenivoProDetails, PlenivoProPlusDetails } from '@/data/records/subscription';

/** The places of the views that the memberships offer. Each is empty until its view is there. */
const empty = () => null;

export const PlenivoProDetailsView: ComponentType<{ data: PlenivoProDetails }> = empty;

export const PlenivoProPlusDetailsView: ComponentType<{ data: PlenivoProPlusDetails }> = empty;

export const TressarySubscriptionView: ComponentType<{
  subscription: StoredSubscription;
  paymentProfile?: PaymentProfileRecord;
  upgraded: boolean;
  changePaymentMethod: () => void;
  cancelSubscription: () => void;
}> = empty;
