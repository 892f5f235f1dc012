import { z } from 'zod';

import { operations } from '@/data/api/operations';
import { unchecked } from '@/data/records/fields';
import type { Order, OrderDetails } from '@/data/records/order';

import { typedMutation, typedQuery } from './typedQuery';

const { getOrders, getOrderById } = operations.order;

// Old orders name products that are long gone: one odd line must not hide the whole history.
export const useOrders = typedQuery(getOrders, z.array(unchecked<Order>()));
/** Follows the order for as long as it is shown. */
export const useOrder = typedQuery(
  getOrderById,
  z.custom<OrderDetails>((order) => Array.isArray((order as OrderDetails | null)?.items)),
  { refetchInterval: 30_000 },
);

export const useCancelOrder = typedMutation(operations.shop.cancelOrder, unchecked<void>(), {
  renews: [getOrders, getOrderById, operations.dashboard.getDashboardSections],
  leavingWaits: true,
});
