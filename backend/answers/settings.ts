/*
 * Serves system settings from a fixed table by id, and gives constant empty results for media
 * objects and notifications.
 */
import type { AnswersOf } from './answer';
import { ApiError } from './answer';

const settings: Record<string, object> = {
  featureFlags: {
    isPlenivoProEnabled: true,
    isGlintlyEnabled: true,
    isLiveActivitiesEnabled: true,
    isEditServiceEnabled: true,
    isCancelServiceEnabled: true,
    isRescheduleServiceEnabled: true,
    isSelfCheckoutXSellEnabled: true,
    isScheduleNextAppointmentEnabled: true,
    isGladlyEnabledIOS: true,
    isGladlyEnabledAndroid: true,
  },
  thirdPartyPayments: { afterpayActiveMobile: true, paypalActiveMobile: true },
  freeGiftProducts: {},
};

export const miscAnswers: AnswersOf<'misc'> = {
  '/getSystemSettingsById': ({ sent: { id } }) => {
    // Only the table's own keys count, so an inherited name such as toString gets the 404 too.
    if (!Object.hasOwn(settings, id)) throw new ApiError(404, 'NOT_FOUND', 'No such setting');
    // Hands out the table's own object, so changing it would change later answers.
    return { settings: settings[id] };
  },
};

export const mediaAnswers: AnswersOf<'media'> = {
  '/getMediaObjects': () => ({}),
};

export const notificationAnswers: AnswersOf<'notification'> = {
  '/getNotifications': () => [],
};
