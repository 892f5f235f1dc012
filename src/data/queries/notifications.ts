import { useEffect } from 'react';
import { z } from 'zod';

import { operations } from '@/data/api/operations';
import { Notification } from '@/data/records/customer';
import { unchecked } from '@/data/records/fields';
import { setBadgeCount } from '@/platform/badge';

import { hasFailed, typedMutation, typedQuery } from './typedQuery';

const useNotificationsQuery = typedQuery(operations.notification.getNotifications, z.array(Notification));
const NONE: Notification[] = [];

/** The customer's messages; the app icon shows how many are unread. */
export function useNotifications() {
  const query = useNotificationsQuery();
  const { data: notifications = NONE, isLoading, isRefetching, refetch } = query;
  const unreadCount = notifications.filter(({ readAt }) => !readAt).length;
  useEffect(() => setBadgeCount(unreadCount), [unreadCount]);

  return {
    notifications,
    unreadCount,
    isNotificationsLoading: isLoading,
    isNotificationsError: hasFailed(query),
    isRefetchingNotifications: isRefetching,
    refetchNotifications: refetch,
  };
}

export const useMarkNotificationAsRead = typedMutation(
  operations.notification.markNotificationsAsRead,
  unchecked<void>(),
  {
    renews: [operations.notification.getNotifications],
  },
);
