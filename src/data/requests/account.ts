import { AddressService, OrderService } from '@/data/api/services';
import { dataOf, requestAction } from '@/data/store/requestAction';

export const getOrders = requestAction('GET_ORDERS', dataOf(OrderService.getOrders));
/** Its reset forgets the order too. */
export const getOrderById = requestAction('GET_ORDER_BY_ID', dataOf(OrderService.getOrderById));

export const getAddresses = requestAction('GET_ADDRESSES', dataOf(AddressService.getAddresses));
export const saveAddress = requestAction('SAVE_ADDRESS', dataOf(AddressService.saveAddress));
export const removeAddress = requestAction('REMOVE_ADDRESS', dataOf(AddressService.removeAddress));
