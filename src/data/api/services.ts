import { isAxiosError } from 'axios';

import type { GeoLocation } from '@/data/records/salon';
import type { SessionInfo } from '@/data/store/slices/session';
import { getCurrentPosition } from '@/platform/location';

import { httpClient } from './httpClient';
import { operations } from './operations';
import { positionQuery } from './operations/salon';
import { renewTokens } from './renewTokens';
import { GetClosestTressarysResponse, GetSelectedTressaryResponse } from './salonMappers';
import { requestOf, service } from './service';

export const MiscService = service(operations.misc);
export const MediaService = service(operations.media);
export const QuizService = service(operations.quiz);
export const ShopService = service(operations.shop);
export const AppointmentService = service(operations.appointment);
export const TicketService = service(operations.ticket);
export const BookAppointmentService = service(operations.booking);
export const PaymentService = service(operations.payment);
export const SubscriptionService = service(operations.subscription);
export const ProductService = service(operations.product);
export const AddressService = service(operations.address);

const customer = service(operations.customer);

export const CustomerService = {
  ...customer,
  /** Ends the session that the tokens belong to, whoever is signed in by then. An expired one is renewed for it. */
  async logout({ token, refreshToken }: SessionInfo) {
    const end = (validToken?: string) =>
      httpClient.request({
        ...requestOf(operations.customer.logout, undefined),
        headers: { 'x-cust-auth': validToken },
        _hasOwnToken: true,
      });
    await end(token).catch(async (error) => {
      if (!isAxiosError(error) || error.response?.status !== 401) throw error;
      await end((await renewTokens(httpClient, refreshToken)).token);
    });
  },
  getCustomerOmniType: async () => (await customer.getCustomerOmniType()).data.omniType,
};

const salon = service(operations.salon);

export const TressaryService = {
  ...salon,
  getAllTressarys: async () => salon.getTressarys(positionQuery(await getCurrentPosition())),
  getClosestTressarys: async (position?: GeoLocation | null) =>
    GetClosestTressarysResponse.mapToTressarys(
      (await salon.getClosestTressarys(positionQuery(position))).data,
    ),
  getSelectedTressary: async () => GetSelectedTressaryResponse.map((await salon.getSelectedTressary()).data),
};
