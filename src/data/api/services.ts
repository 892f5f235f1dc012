import { httpClient } from './httpClient';
import { operations } from './operations';
import { requestOf, service } from './service';

const customer = service(operations.customer);

export const CustomerService = {
  ...customer,
  /** Ends the session that the token belongs to, whoever is signed in by the time it is sent. */
  logout: (token?: string) =>
    httpClient.request({
      ...requestOf(operations.customer.logout, undefined),
      headers: { 'x-cust-auth': token },
      _hasOwnToken: true,
    }),
  getCustomerOmniType: async () => (await customer.getCustomerOmniType()).data.omniType,
};
export const MiscService = service(operations.misc);
export const MediaService = service(operations.media);
export const QuizService = service(operations.quiz);
export const ShopService = service(operations.shop);
