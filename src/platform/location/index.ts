/*
 * Finds the customer's position on top of the device's permission and position calls.
 * getCurrentPosition checks the permission, asks for it only if told to, and then reads a position
 * within a time limit; whatever throws on the way is logged and becomes null.
 */
import { openAppSettings } from '../appSettings';
import { logError } from '../log';
import type { PermissionStatus } from '../permissions/status';
import { isGranted } from '../permissions/status';

import { getGeolocationPermissionStatus, readPosition, requestGeolocationPermission } from './device';

export { getGeolocationPermissionStatus, requestGeolocationPermission };

export interface Position {
  lat: number;
  long: number;
}

const POSITION_TIMEOUT = 3000;

export const isGeolocationPermissionGranted = async () => isGranted(await getGeolocationPermissionStatus());
export const isGeolocationPermissionBlocked = async () =>
  (await getGeolocationPermissionStatus()) === 'blocked';

interface AskOptions {
  /** Leads who refused for good to the system's settings. */
  shouldGoToSettings?: boolean;
}

export async function askForGeolocationPermission({
  shouldGoToSettings,
}: AskOptions = {}): Promise<PermissionStatus> {
  const status = await getGeolocationPermissionStatus();
  if (status === 'denied') return requestGeolocationPermission();
  // A granted permission ends here too: 'unavailable' says that there was nothing to ask, not that
  // no position can be read.
  if (status !== 'blocked' || !shouldGoToSettings) return 'unavailable';
  openAppSettings();
  return 'blocked';
}

/** Where the customer is, if the app may know. Never fails, and without options never asks. */
export async function getCurrentPosition({
  shouldAskForPermission,
  shouldGoToSettings = true,
}: AskOptions & { shouldAskForPermission?: boolean } = {}): Promise<Position | null> {
  try {
    if (!(await isGeolocationPermissionGranted())) {
      if (!shouldAskForPermission) return null;
      // The answer isn't looked at. After a refusal the read below fails, and the catch turns that
      // into null.
      await askForGeolocationPermission({ shouldGoToSettings });
    }
    const { coords } = await readPosition(POSITION_TIMEOUT);
    return { lat: coords.latitude, long: coords.longitude };
  } catch (error) {
    logError('No position', error);
    return null;
  }
}
