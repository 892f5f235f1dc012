/*
 * Lists the applied promotions as negative prices and lets the booking flow remove one by its
 * code.
 */
import { ItemListCard } from '@/components/ItemListCard';
import { useBookingFlow } from '@/data/booking/useBookingFlow';
import type { AppliedPromo } from '@/data/records/promotion';
import { strings } from '@/text/strings';

/** A promotion without a code, such as a member's perk, can't be removed. */
export function ReviewPromosCard({ appliedPromos }: { appliedPromos: AppliedPromo[] }) {
  const removePromotionCode = useBookingFlow((flow) => flow.removePromotionCode);
  if (!appliedPromos.length) return null;

  // The sign is forced, so an amount of 15 or -15 both give -15. A display amount of 0 or none
  // falls back to amount, and a null code becomes undefined.
  const items = appliedPromos.map(({ displayName, displayAmount, amount, code }) => ({
    name: displayName,
    price: -Math.abs(displayAmount || amount),
    code: code ?? undefined,
  }));
  return (
    <ItemListCard
      title={strings.REVIEW_STEP_VIEW.promosApplied}
      items={items}
      onRemoveItem={removePromotionCode}
    />
  );
}
