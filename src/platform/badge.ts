import { nativeModule } from './nativeModule';

interface PushNotificationsModule {
  setBadgeCount: (count: number) => Promise<void>;
}

/** The number on the app's icon. */
export function setBadgeCount(count: number) {
  nativeModule<PushNotificationsModule>('PushNotificationsModule')
    ?.setBadgeCount(count)
    .catch(() => {});
}
