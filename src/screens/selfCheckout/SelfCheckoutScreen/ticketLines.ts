import type { ListedItem } from '@/components/ItemList';
import type { EnrichedReservation, ReservationCart } from '@/data/records/appointment';
import { getFullServiceName } from '@/data/selectors/appointmentPredicates';

/** The service with its add-ons, then the products. */
export function ticketLines(
  { reservation: { service }, addOnTreatments }: EnrichedReservation,
  { items, paymentInfo }: ReservationCart,
): ListedItem[] {
  return [
    {
      type: 'service',
      id: service?._id ?? 0,
      name: getFullServiceName(service, addOnTreatments),
      price: paymentInfo?.totals?.serviceTotal || service?.price,
      image: service?.image,
    },
    ...items.map((item) => ({ ...item, type: 'product' as const, price: item.price * item.quantity })),
  ];
}
