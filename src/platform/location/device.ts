import * as Location from 'expo-location';

import { phoneStatus } from '../permissions/status';

export const getGeolocationPermissionStatus = async () =>
  phoneStatus(await Location.getForegroundPermissionsAsync());

export const requestGeolocationPermission = async () =>
  phoneStatus(await Location.requestForegroundPermissionsAsync());

/** With the location service off Android would offer to turn it on: reading a position never asks anything. */
export function readPosition(timeout: number) {
  let timer: ReturnType<typeof setTimeout>;
  return Promise.race([
    Location.getCurrentPositionAsync({ mayShowUserSettingsDialog: false }),
    new Promise<never>((_, reject) => {
      timer = setTimeout(() => reject(new Error(`No position within ${timeout} ms`)), timeout);
    }),
  ]).finally(() => clearTimeout(timer));
}
