/*
 * Reads orders straight from the account, so a customer can only reach her own.
 */
import type { AnswersOf } from '../server/answer';
import { ApiError } from '../server/answer';

export const orderAnswers: AnswersOf<'order'> = {
  '/getOrders': ({ account }) => account.orders,
  '/getOrderById': ({ account, sent: { orderId } }) => {
    // Ids are numbers, so a textual one is converted first.
    const order = account.orders.find(({ id }) => id === Number(orderId));
    if (!order) throw new ApiError(404, 'NOT_FOUND', 'There is no such order.');
    return order;
  },
};
