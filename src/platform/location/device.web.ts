/*
 * Wraps the browser's geolocation callbacks in promises and reads the permission's state. Asking
 * for permission means trying to read a position and then looking the state up again.
 */
import type { PermissionStatus } from '../permissions/status';
import { BROWSER_STATUS } from '../permissions/status';

export async function getGeolocationPermissionStatus(): Promise<PermissionStatus> {
  if (!navigator.geolocation || !navigator.permissions) return 'unavailable';
  return BROWSER_STATUS[(await navigator.permissions.query({ name: 'geolocation' })).state];
}

/** A browser asks when somebody wants the position. */
export async function requestGeolocationPermission() {
  // The timeout leaves out the time that the customer takes to answer, so zero ends the attempt
  // soon after. Its outcome is dropped, as the state read next holds the answer.
  await readPosition(0).catch(() => {});
  return getGeolocationPermissionStatus();
}

export function readPosition(timeout: number) {
  return new Promise<GeolocationPosition>((resolve, reject) =>
    navigator.geolocation.getCurrentPosition(resolve, reject, { timeout, maximumAge: 0 }),
  );
}
