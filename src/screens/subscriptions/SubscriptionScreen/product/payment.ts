import type { PaymentProfileRecord } from '@/data/records/payment';
import type { StoredSubscription } from '@/data/records/storedSubscription';

/** What pays an auto-delivery, and what follows from that for its controls. */
export interface Payment {
  profile?: PaymentProfileRecord;
  /** Opens the picker of payment methods. */
  change: () => void;
  isApplePay: boolean;
  /** What Apple Pay pays for can't be changed in the app: a notice shows in place of the change. */
  unlessApplePay: (change: () => void) => void;
  isNoticeShown: boolean;
}

export interface PaidSubscription {
  subscription: StoredSubscription;
  payment: Payment;
}
