import { address } from './slices/address';
import { appointment } from './slices/appointment';
import { bookAppointment } from './slices/bookAppointment';
import { cancelAppointment } from './slices/cancelAppointment';
import { dashboard } from './slices/dashboard';
import { guest } from './slices/guest';
import { media } from './slices/media';
import { misc } from './slices/misc';
import { paymentProfiles } from './slices/paymentProfiles';
import { product } from './slices/product';
import { quiz } from './slices/quiz';
import { review } from './slices/review';
import { session } from './slices/session';
import { shop } from './slices/shop';
import { subscription } from './slices/subscription';
import { tressary } from './slices/tressary';
import { visitPayments } from './slices/visitPayments';

/** Every slice of the store, in the order of the root state. */
export const slices = {
  address,
  appointment,
  bookAppointment,
  cancelAppointment,
  tressary,
  paymentProfiles,
  dashboard,
  product,
  session,
  shop,
  quiz,
  misc,
  subscription,
  review,
  guest,
  media,
  visitPayments,
};
