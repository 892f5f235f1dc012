import type { PermissionStatus } from '../permission';
import { BROWSER_STATUS } from '../permission';

export async function getGeolocationPermissionStatus(): Promise<PermissionStatus> {
  if (!navigator.geolocation || !navigator.permissions) return 'unavailable';
  return BROWSER_STATUS[(await navigator.permissions.query({ name: 'geolocation' })).state];
}

/** A browser asks when somebody wants the position. */
export async function requestGeolocationPermission() {
  await readPosition(0).catch(() => {});
  return getGeolocationPermissionStatus();
}

export function readPosition(timeout: number) {
  return new Promise<GeolocationPosition>((resolve, reject) =>
    navigator.geolocation.getCurrentPosition(resolve, reject, { timeout, maximumAge: 0 }),
  );
}
