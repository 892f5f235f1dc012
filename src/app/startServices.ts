import { LogBox } from 'react-native';

import { loadLaterCode } from '@/app/navigators/laterCode';
import { chat } from '@/platform/chat';
import { startCrashReporting } from '@/platform/crashReporting';
import { logError, silenceWarning } from '@/platform/log';
import { startMouseDragging } from '@/platform/mouseDragging';
import { configurePayLater } from '@/platform/payLater';
import { dropStrayTaps } from '@/platform/press';
import { buildSettings } from '@/platform/settings';

/** By then even a slow phone shows the first screen. */
const QUIET_AFTER_MS = 5000;

/** Prepares what the first screens don't need. The app does without whatever fails here. */
export function startServices() {
  setTimeout(startCrashReporting);
  startMouseDragging();
  dropStrayTaps();
  if (buildSettings.CUSTOM_URL_SCHEME.includes('staging')) LogBox.ignoreAllLogs();
  // Pickers get their callback as a route parameter on purpose: it never reaches an address or the device's storage.
  silenceWarning('Non-serializable values were found in the navigation state');
  setTimeout(() => loadLaterCode().catch(() => {}), QUIET_AFTER_MS);
  configurePayLater().catch((error) => logError('Pay-later is off', error));

  const { GLADLY_APP_ID, GLADLY_IS_LIVE_ENV } = buildSettings;
  if (!GLADLY_APP_ID) return;
  chat
    .initialize(GLADLY_APP_ID, GLADLY_IS_LIVE_ENV === 'true')
    .catch((error) => logError('initializeGladly Error', error));
}
