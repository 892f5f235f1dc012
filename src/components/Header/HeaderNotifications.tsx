/*
 * Shows the bell with the unread count, which feeds both the badge and the spoken label. Gaining
 * the focus refetches that count. A press records an analytics event and then opens the
 * notifications screen.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { StyleSheet } from 'react-native';

import { svgIcons } from '@/assets/svgIcons';
import { Image } from '@/components/Image';
import { TouchableOpacity } from '@/components/TouchableOpacity';
import { Colors } from '@/components/tokens';
import { useNotifications } from '@/data/queries/notifications';
import { useAnalytics } from '@/integrations/analytics';
import { go } from '@/navigation/go';
import { NOTIFICATIONS_SCREEN } from '@/navigation/routes';
import { strings } from '@/text/strings';

import { CountBadge, labelWithCount } from './CountBadge';

/** The bell. Its number of unread messages is asked anew each time the screen gains the focus. */
export function HeaderNotifications() {
  const { unreadCount, refetchNotifications } = useNotifications();
  const { trackEvent } = useAnalytics();
  useFocusEffect(
    useCallback(() => {
      // The focus effect runs again whenever its callback changes, so useCallback ties it to
      // refetchNotifications. With a new function on each render, every render in focus would
      // refetch.
      refetchNotifications();
    }, [refetchNotifications]),
  );

  return (
    <TouchableOpacity
      role="button"
      aria-label={labelWithCount(strings.HEADER.notifications, unreadCount)}
      hitSlop={9}
      onPress={() => {
        trackEvent({ eventName: 'NOTIFICATION_BUTTON_PRESSED' });
        go(NOTIFICATIONS_SCREEN);
      }}
    >
      <Image isLocalSvg source={svgIcons.NOTIFICATION} style={styles.bell} />
      <CountBadge count={unreadCount} style={styles.badge} />
    </TouchableOpacity>
  );
}

/**
 * The bell is 26 wide, and the hit slop of 9 on each side brings the touch area to 26 + 9 + 9 =
 * 44.
 */
const styles = StyleSheet.create({
  bell: { width: 26, height: 26, tintColor: Colors.uiColor9 },
  badge: { right: 0, bottom: 0 },
});
