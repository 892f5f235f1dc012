import { Camera } from 'expo-camera';
import * as Notifications from 'expo-notifications';
import { PermissionsAndroid } from 'react-native';

import { OS, OS_VERSION } from '../os';

import { phoneStatus } from './status';
import type { PermissionSource } from './types';

const { WRITE_EXTERNAL_STORAGE } = PermissionsAndroid.PERMISSIONS;
/** From this version on apps save to the media library without asking. */
const FREE_MEDIA_API_LEVEL = 33;

export const camera: PermissionSource = {
  getStatus: async () => phoneStatus(await Camera.getCameraPermissionsAsync()),
  request: () => Camera.requestCameraPermissionsAsync(),
};

export const microphone: PermissionSource = {
  getStatus: async () => phoneStatus(await Camera.getMicrophonePermissionsAsync()),
  request: () => Camera.requestMicrophonePermissionsAsync(),
};

export const notifications: PermissionSource = {
  getStatus: async () => phoneStatus(await Notifications.getPermissionsAsync()),
  request: () =>
    Notifications.requestPermissionsAsync({
      ios: { allowAlert: true, allowBadge: true, allowSound: true },
    }),
};

/** An iPhone's media library is not asked for. */
export const files: PermissionSource = {
  getStatus: async () => {
    if (OS === 'ios') return 'unavailable';
    if (Number(OS_VERSION) >= FREE_MEDIA_API_LEVEL) return 'granted';
    return (await PermissionsAndroid.check(WRITE_EXTERNAL_STORAGE)) ? 'granted' : 'denied';
  },
  request: () => PermissionsAndroid.request(WRITE_EXTERNAL_STORAGE),
};
