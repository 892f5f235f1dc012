import { BROWSER_STATUS } from './status';
import type { PermissionSource } from './types';

/** A browser asks for a device when somebody wants to use it. */
function mediaPermission(name: 'camera' | 'microphone', use: MediaStreamConstraints): PermissionSource {
  const getStatus = async () => {
    if (!navigator.mediaDevices || !navigator.permissions) return 'unavailable';
    return BROWSER_STATUS[(await navigator.permissions.query({ name: name as PermissionName })).state];
  };
  const request = async () => {
    const stream = await navigator.mediaDevices.getUserMedia(use).catch(() => undefined);
    stream?.getTracks().forEach((track) => track.stop());
  };
  return { getStatus, request };
}

export const camera = mediaPermission('camera', { video: true });
export const microphone = mediaPermission('microphone', { audio: true });

const NOTIFICATION_STATUS = { granted: 'granted', default: 'denied', denied: 'blocked' } as const;

export const notifications: PermissionSource = {
  getStatus: async () =>
    'Notification' in window ? NOTIFICATION_STATUS[Notification.permission] : 'unavailable',
  request: () => Notification.requestPermission(),
};

export const files: PermissionSource = {
  getStatus: async () => 'granted',
  request: async () => {},
};
