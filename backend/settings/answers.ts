/*
 * Answers the calls about settings, pictures and notifications. Settings and pictures come from
 * fixed tables, except the free gift, which depends on the account; marking as read is the one
 * call here that changes anything.
 */
import type { AnswersOf } from '../server/answer';
import { ApiError } from '../server/answer';
import { offerFreeGift } from '../shop/freeGift';

import { mediaObjects } from './messages';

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
};

export const miscAnswers: AnswersOf<'misc'> = {
  '/getSystemSettingsById': ({ account, sent: { id } }) => {
    if (id === 'freeGiftProducts') return { settings: offerFreeGift(account) };
    // Without hasOwn, an id such as "toString" would find what objects inherit instead of getting
    // a 404.
    if (!Object.hasOwn(settings, id)) throw new ApiError(404, 'NOT_FOUND', 'No such setting');
    return { settings: settings[id] };
  },
};

export const mediaAnswers: AnswersOf<'media'> = {
  '/getMediaObjects': ({ sent: { ids } }) => {
    // "1,2" becomes the texts "1" and "2", which match the table's keys as Object.entries gives
    // them. Unknown ids are left out without an error.
    const wanted = String(ids).split(',');
    return Object.fromEntries(Object.entries(mediaObjects).filter(([id]) => wanted.includes(id)));
  },
  '/getOnboardingImages': () => [],
};

export const notificationAnswers: AnswersOf<'notification'> = {
  '/getNotifications': ({ account }) => account.notifications,
  '/markNotificationsAsRead': ({ account, world, sent: { notificationsIds } }) => {
    // Takes a single id as well as a list.
    const ids = [notificationsIds].flat();
    for (const notification of account.notifications) {
      // A notification that was read before keeps its first time. The time is that of the world's
      // clock, like the other demo dates.
      if (ids.includes(notification.id)) notification.readAt ??= world.now().toISOString();
    }
  },
};
