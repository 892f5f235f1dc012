import * as Application from 'expo-application';

import { openUrl } from './openUrl';
import { OS } from './os';
import { buildSettings } from './settings';

/** Where the newest version of the app is to be had. */
export function openStorePage() {
  const page =
    OS === 'ios'
      ? `itms-apps://apps.apple.com/app/id${buildSettings.APP_STORE_ID}`
      : `market://details?id=${Application.applicationId}`;
  openUrl(page);
}
