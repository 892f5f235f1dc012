import { strings } from '@/text/strings';

/** Among the back end's reasons, the one that asks for the customer's own words. */
export const OTHER_REASON = 'Other...';

export interface CancelValues {
  cancelReason?: string;
  cancelReasonText?: string;
}

export const reasonToSend = ({ cancelReason, cancelReasonText }: CancelValues) =>
  (cancelReason === OTHER_REASON ? cancelReasonText : cancelReason) ?? '';

export function checkReason(values: CancelValues) {
  if (reasonToSend(values).trim()) return undefined;
  const missing = [strings.FORM_VALIDATION.required];
  return values.cancelReason === OTHER_REASON ? { cancelReasonText: missing } : { cancelReason: missing };
}
