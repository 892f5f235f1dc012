import { strings } from '@/text/strings';

const { pending_cancelation, last_payment_on } = strings.PLENIVO_PRO_SUBSCRIPTION;

/** Stands before the date on which a Pro member who has cancelled pays for the last time. */
export const PENDING_CANCELATION = `${pending_cancelation} - ${last_payment_on}`;
