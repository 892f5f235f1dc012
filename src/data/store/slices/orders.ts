import type { Order, OrderDetails } from '@/data/records/order';
import { getOrderById, getOrders } from '@/data/requests/account';

import type { Slice } from '../slice';
import { on } from '../slice';

export interface OrdersState {
  orders: Order[] | null;
  /** The one whose details are open. */
  order: OrderDetails | null;
}

export const orders: Slice<OrdersState> = {
  initial: { orders: null, order: null },
  signOut: 'reset',
  handlers: [
    on(getOrders.success, (state, history) => {
      state.orders = history;
    }),
    on(getOrderById.success, (state, order) => {
      state.order = order;
    }),
    on(getOrderById.reset, (state) => {
      state.order = null;
    }),
  ],
};
