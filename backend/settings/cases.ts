/*
 * Says how the operations of the settings areas are tried out and which schema their answers must
 * pass.
 */
import { z } from 'zod';

import { Notification } from '@/data/records/customer';

import type { CasesOf } from '../server/case';

export const miscCases: CasesOf<'misc'> = {
  getSystemSettingsById: {
    sends: { id: 'featureFlags' },
    gives: z.object({ settings: z.record(z.string(), z.boolean()) }),
  },
};

export const mediaCases: CasesOf<'media'> = {
  getOnboardingImages: { gives: z.array(z.string()) },
  getMediaObjects: { sends: { ids: '1,2' }, gives: z.record(z.string(), z.object({ url: z.string() })) },
};

/**
 * Signed in as "plus", a customer who has notifications. Marking them as read gives no record, so
 * the test checks no more than its status.
 */
export const notificationCases: CasesOf<'notification'> = {
  getNotifications: { as: 'plus', gives: z.array(Notification).min(2) },
  markNotificationsAsRead: { as: 'plus', sends: { notificationsIds: ['roots'] } },
};
