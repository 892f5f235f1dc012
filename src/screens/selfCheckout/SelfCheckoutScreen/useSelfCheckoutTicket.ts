/*
 * Ties the promo, product and credit requests of the self checkout to one pair of ids. A promo or
 * product change waits for its run, then hands the outcome to the toast along with the text for
 * success. The five requests keep separate running states, which are folded into one flag for the
 * whole ticket, while removal of a product also has a flag of its own.
 */
import type { ListedItem } from '@/components/ItemList';
import { useOutcomeToast } from '@/components/Toast';
import {
  useAddProduct,
  useAddPromo,
  useRemoveProduct,
  useRemovePromo,
  useSetCredits,
} from '@/data/queries/ticket';
import { strings } from '@/text/strings';

export interface TicketIds {
  appointmentId: number;
  ticketId: number;
}

/** What a customer can put on her ticket or take off it, tips aside. */
export function useSelfCheckoutTicket(ids: TicketIds) {
  const report = useOutcomeToast();
  const addPromo = useAddPromo();
  const removePromo = useRemovePromo();
  const addProduct = useAddProduct();
  const removeProduct = useRemoveProduct();
  const credits = useSetCredits();

  return {
    isRunning: [addPromo, removePromo, addProduct, removeProduct, credits].some(({ isRunning }) => isRunning),
    isRemovingProduct: removeProduct.isRunning,
    addPromo: async (promoCode: string) =>
      report(await addPromo.run({ ...ids, promoCode }), strings.COMMON.promoToastAdded),
    // Unlike the other promo and product calls, this one sends the ticket id without the
    // appointment id.
    removePromo: async (promoId: number) =>
      report(await removePromo.run({ ticketId: ids.ticketId, promoId }), strings.COMMON.promoToastRemoved),
    addProduct: async (productId: number) =>
      report(await addProduct.run({ ...ids, productId }), strings.CHECKOUT.productAdded),
    removeProduct: async ({ key = '', name, id }: ListedItem) =>
      report(
        await removeProduct.run({ ...ids, productData: { key, name, id } }),
        strings.CHECKOUT.productRemoved,
      ),
    // The appointment id travels here under the name reservationId. No toast is shown, so a caller
    // that wants to tell of a failure must read the returned outcome.
    setCredits: (useCredits: boolean) => credits.run({ reservationId: ids.appointmentId, useCredits }),
  };
}

export type TicketChanges = ReturnType<typeof useSelfCheckoutTicket>;
