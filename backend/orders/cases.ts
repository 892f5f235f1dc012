/*
 * Gives sample calls for both order requests, with the id of the second taken from the account's
 * own orders.
 */
import { z } from 'zod';

import { Order, OrderDetails } from '@/data/records/order';

import type { CasesOf } from '../server/case';

export const orderCases: CasesOf<'order'> = {
  getOrders: { as: 'subscriber', gives: z.array(Order).min(3) },
  getOrderById: {
    as: 'subscriber',
    sends: ({ orders }) => ({ orderId: orders[1]!.id }),
    gives: OrderDetails,
  },
};
