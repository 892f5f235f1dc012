/*
 * Describes the two reads of orders: the whole list, and one order's details by id.
 */
import type { Order, OrderDetails } from '@/data/records/order';

import { get, gives, sends, sendsNothing } from '../operation';

export const orderOperations = {
  getOrders: get('/getOrders', sendsNothing, gives<Order[]>),
  getOrderById: get('/getOrderById', sends<{ orderId: number | string }>, gives<OrderDetails>),
};
