import * as routes from '@/navigation/routes';
import type { ScreenTable } from '@/navigation/screenTable';

import { AppointmentDetailsScreen } from './AppointmentDetailsScreen/AppointmentDetailsScreen';
import { CancelAppointmentConfirmationScreen } from './CancelAppointmentConfirmationScreen/CancelAppointmentConfirmationScreen';
import { CancelAppointmentScreen } from './CancelAppointmentScreen/CancelAppointmentScreen';
import { FullSizeBackiesScreen } from './FullSizeBackiesScreen/FullSizeBackiesScreen';
import { PodcastWebviewScreen } from './PodcastWebviewScreen/PodcastWebviewScreen';
import { ProductDetailScreen } from './ProductDetailScreen/ProductDetailScreen';

export const appointmentScreens = {
  [routes.APPOINTMENT_DETAILS_SCREEN]: () => AppointmentDetailsScreen,
  [routes.FULL_SIZE_BACKIE_SCREEN]: () => FullSizeBackiesScreen,
  [routes.PODCAST_WEBVIEW_SCREEN]: () => PodcastWebviewScreen,
  [routes.PRODUCT_DETAIL_SCREEN]: () => ProductDetailScreen,
  [routes.CANCEL_APPOINTMENT_SCREEN]: () => CancelAppointmentScreen,
  [routes.CANCEL_APPOINTMENT_CONFIRMATION_SCREEN]: () => CancelAppointmentConfirmationScreen,
} satisfies ScreenTable;
