import type { PermissionResponse } from 'expo-modules-core';

/**
 * "denied" is undecided: the system may still ask. "blocked" was refused for good, and only the system's settings
 * change it.
 */
export type PermissionStatus = 'unavailable' | 'denied' | 'limited' | 'granted' | 'blocked';

export const isGranted = (status: PermissionStatus) => status === 'granted' || status === 'limited';

export function phoneStatus({ granted, canAskAgain }: PermissionResponse): PermissionStatus {
  if (granted) return 'granted';
  return canAskAgain ? 'denied' : 'blocked';
}

export const BROWSER_STATUS: Record<PermissionState, PermissionStatus> = {
  granted: 'granted',
  prompt: 'denied',
  denied: 'blocked',
};
