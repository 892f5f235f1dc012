/*
 * Shows one notification with its day and, while it is unread, a dot. A tap does two independent
 * things: it marks the notification as read if that is still needed, and it opens the link if
 * there is one.
 */
import { useNavigation } from '@react-navigation/native';
import { isToday, isYesterday } from 'date-fns';
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/Card';
import { CircleView } from '@/components/CircleView';
import { Text } from '@/components/Text';
import { useShowToast } from '@/components/Toast';
import { TouchableOpacity } from '@/components/TouchableOpacity';
import { Colors, spacing } from '@/components/tokens';
import { useMarkNotificationAsRead } from '@/data/queries/notifications';
import type { Notification } from '@/data/records/customer';
import { useAnalytics } from '@/integrations/analytics';
import { openOutsideUrl } from '@/platform/openOutsideUrl';
import { toastTypes } from '@/text/constants';
import { formatDate } from '@/text/dates';
import { strings } from '@/text/strings';

/**
 * Compares calendar days in the device's time zone, not spans of 24 hours: something sent at 23:50
 * counts as yesterday when it is looked at 20 minutes later.
 */
function dayOf(sentAt: Date) {
  if (isToday(sentAt)) return strings.COMMON.today;
  return isYesterday(sentAt) ? strings.COMMON.yesterday : formatDate(sentAt, 'MONTH_DAY_ORDINAL_FORMAT');
}

/** A tap marks it as read, once, and follows its link. */
export function NotificationListCard({ notification }: { notification: Notification }) {
  const { id, title, message, sentAt, readAt, deepLink } = notification;
  const navigation = useNavigation();
  // Each card has its own, so `isRunning` and `outcome` speak of this notification alone.
  const marking = useMarkNotificationAsRead();
  const { trackEvent } = useAnalytics();
  const { showToast } = useShowToast();

  async function open() {
    // `readAt` comes from the parent and may still be empty after the marking has succeeded, so
    // the outcome is asked too. After a failure the condition holds again, and the next tap makes
    // another try.
    if (!readAt && !marking.isRunning && marking.outcome?.status !== 'SUCCESS') {
      trackEvent({ eventName: 'NOTIFICATIONS_LIST_UNREAD_TAP' });
      // Not awaited, so the link opens without waiting for the answer, and whether the marking
      // succeeds makes no difference to it.
      marking.run({ notificationsIds: [id] });
    }
    // Without a link the tap ends here; the error is shown only when there is a link that could
    // not be opened.
    if (deepLink && !(await openOutsideUrl(deepLink)))
      showToast({ navigation, message: strings.COMMON.error, type: toastTypes.ERROR });
  }

  // The dot goes by `readAt` alone, so it stays until the parent passes in a notification that has
  // one.
  return (
    <TouchableOpacity role="button" onPress={open}>
      <Card>
        <View style={styles.heading}>
          <Text type="H2" style={styles.title}>
            {title}
          </Text>
          {!readAt && (
            <View role="img" aria-label={strings.NOTIFICATIONS.unread}>
              <CircleView radius={4} color={Colors.ctaColor1} />
            </View>
          )}
        </View>
        <Text style={styles.message}>{message}</Text>
        <Text type="H3" color={Colors.textColor3}>
          {dayOf(sentAt)}
        </Text>
      </Card>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'flex-start', gap: spacing['4xs'] },
  title: { flex: 1, lineHeight: 23 },
  message: { marginTop: spacing['2xs'], marginBottom: spacing['2xl'] },
});
