/*
 * Describes three small groups of calls: system settings by id, media and onboarding images, and
 * the customer's notifications. The interfaces give the shapes that settings can take.
 */
import type { Notification } from '@/data/records/customer';

import { get, gives, post, sends, sendsNothing } from '../operation';

/** An absent flag counts as off. */
export interface FeatureFlags {
  isPlenivoProEnabled?: boolean;
  isGlintlyEnabled?: boolean;
  isLiveActivitiesEnabled?: boolean;
  isEditServiceEnabled?: boolean;
  isCancelServiceEnabled?: boolean;
  isRescheduleServiceEnabled?: boolean;
  isSelfCheckoutXSellEnabled?: boolean;
  isScheduleNextAppointmentEnabled?: boolean;
  /**
   * This flag and the next cover one platform each, so a reader has to pick by the platform it
   * runs on.
   */
  isGladlyEnabledIOS?: boolean;
  isGladlyEnabledAndroid?: boolean;
}
export interface ThirdPartyPayments {
  afterpayActiveMobile?: boolean;
  paypalActiveMobile?: boolean;
}
/**
 * The settings may be absent even when the record is there, so fall back before reading a field.
 */
export interface SettingRecord<Settings> {
  settings?: Settings;
}
/** Keys are product types; `tonelyx` holds the codes of the shade-matching bundle. */
export type FreeGiftSettings = Record<string, unknown> & { tonelyx?: string | string[] };

/**
 * The id does not fix the type of the answer: getSystemSettingsById gives `any` settings, so the
 * caller must match the id with the right shape itself.
 */
export type SettingId = 'featureFlags' | 'thirdPartyPayments' | 'freeGiftProducts';
export interface MediaObject {
  url: string;
}
/**
 * A lookup is typed as if each id had an entry, so check for undefined before reading the url.
 */
export type MediaObjects = Record<string, MediaObject>;

export const miscOperations = {
  getSystemSettingsById: get('/getSystemSettingsById', sends<{ id: SettingId }>, gives<SettingRecord<any>>),
};

/**
 * getMediaObjects takes its ids as one string, not as a list.
 */
export const mediaOperations = {
  getMediaObjects: get('/getMediaObjects', sends<{ ids: string }>, gives<MediaObjects>),
  getOnboardingImages: get('/getOnboardingImages', sendsNothing, gives<string[]>),
};

export const notificationOperations = {
  getNotifications: get('/getNotifications', sendsNothing, gives<Notification[]>),
  markNotificationsAsRead: post(
    '/markNotificationsAsRead',
    sends<{ notificationsIds: string[] }>,
    gives<void>,
  ),
};
