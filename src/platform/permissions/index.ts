import { openAppSettings } from '../appSettings';
import { getGeolocationPermissionStatus, requestGeolocationPermission } from '../location';
import { logError } from '../log';

import { camera, files, microphone, notifications } from './device';
import { isGranted } from './status';
import type { PermissionSource } from './types';

export const PERMISSION_TYPES = {
  CAMERA: 'CAMERA',
  MICROPHONE: 'MICROPHONE',
  GEOLOCATION: 'GEOLOCATION',
  PUSH_NOTIFICATIONS: 'PUSH_NOTIFICATIONS',
  FILE: 'FILE',
} as const;
export type PermissionType = keyof typeof PERMISSION_TYPES;

const sources: Record<PermissionType, PermissionSource> = {
  CAMERA: camera,
  MICROPHONE: microphone,
  GEOLOCATION: { getStatus: getGeolocationPermissionStatus, request: requestGeolocationPermission },
  PUSH_NOTIFICATIONS: {
    ...notifications,
    // Some devices have no service for them: the app goes on without.
    request: () =>
      notifications.request().catch((error) => logError('requestNotificationPermission error', error)),
  },
  FILE: files,
};

export const isPermissionGranted = async (type: PermissionType) => isGranted(await sources[type].getStatus());

/** Asks the system; who refused for good is led to its settings. Ends with whether the app may. */
export async function askForPermission(type: PermissionType) {
  const status = await sources[type].getStatus();
  if (status === 'denied') await sources[type].request();
  if (status === 'blocked') openAppSettings();
  return isPermissionGranted(type);
}
