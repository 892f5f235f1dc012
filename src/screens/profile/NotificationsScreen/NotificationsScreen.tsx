import { StyleSheet, View } from 'react-native';

import { Loader } from '@/components/Loader';
import { PlaceholderView } from '@/components/PlaceholderView';
import { PullToRefreshScrollView } from '@/components/PullToRefreshScrollView';
import { Scaffold } from '@/components/Screen';
import { Text } from '@/components/Text';
import { Colors, spacing } from '@/components/tokens';
import { useNotifications } from '@/data/queries/notifications';
import { strings } from '@/text/strings';

import { EmptyNotificationsView } from './EmptyNotificationsView';
import { NotificationListCard } from './NotificationListCard';

export function NotificationsScreen() {
  const {
    notifications,
    isNotificationsLoading,
    isNotificationsError,
    isRefetchingNotifications,
    refetchNotifications,
  } = useNotifications();
  const refetch = () => void refetchNotifications();

  function content() {
    if (notifications.length > 0)
      return (
        <View style={styles.list}>
          {notifications.map((notification) => (
            <NotificationListCard key={notification.id} notification={notification} />
          ))}
        </View>
      );
    if (!isNotificationsError)
      return isNotificationsLoading ? <Loader fullScreen /> : <EmptyNotificationsView />;
    return (
      <PlaceholderView
        backgroundColor={Colors.uiColor1}
        isLoading={isNotificationsLoading || isRefetchingNotifications}
        onRetryTap={refetch}
      />
    );
  }

  return (
    <Scaffold screenId="NOTIFICATIONS_SCREEN" withSafeArea={{ bottom: true }}>
      <Text type="H1" role="heading" style={styles.title}>
        {strings.NOTIFICATIONS.title}
      </Text>
      <PullToRefreshScrollView isRefreshing={isRefetchingNotifications} onRefresh={refetch}>
        {content()}
      </PullToRefreshScrollView>
    </Scaffold>
  );
}

const styles = StyleSheet.create({
  title: { padding: spacing.lg },
  list: {
    paddingHorizontal: spacing.lg,
    paddingTop: spacing['2xs'],
    paddingBottom: spacing['2xl'],
  },
});
