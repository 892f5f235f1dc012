import * as LocalAuthentication from 'expo-local-authentication';

import { deviceStorage } from './deviceStorage';
import { OS } from './os';
import type { PermissionStatus } from './permissions/status';

export type Biometry = 'face' | 'fingerprint';

const { AuthenticationType } = LocalAuthentication;

/** What the device recognises its owner by, or nothing. */
export async function getAvailableBiometryType(): Promise<Biometry | null> {
  // An iPhone whose owner refused Face ID to the app reads like one without a face: the refusal can be taken back.
  if (OS === 'android' && !(await LocalAuthentication.isEnrolledAsync())) return null;
  const types = await LocalAuthentication.supportedAuthenticationTypesAsync();
  // Where an Android phone has both, its fingerprint reader is the one that guards the secure store.
  if (types.includes(AuthenticationType.FINGERPRINT)) return 'fingerprint';
  return types.includes(AuthenticationType.FACIAL_RECOGNITION) ? 'face' : null;
}

const WAS_ASKED = 'faceIdWasAsked';

/** Whether the app may use Face ID. Other kinds of biometry need no permission. */
export async function getFaceIdPermission(): Promise<PermissionStatus> {
  if (OS === 'android') return 'granted';
  const biometry = await getAvailableBiometryType();
  if (!biometry) return 'unavailable';
  if (!(await LocalAuthentication.isEnrolledAsync())) return 'blocked';
  // Until the system has asked, Face ID looks as usable as after a yes.
  const isDecided = biometry === 'fingerprint' || (await deviceStorage.getItem(WAS_ASKED));
  return isDecided ? 'granted' : 'denied';
}

/** The system asks for the permission with the first check. */
export async function requestFaceIdPermission() {
  await LocalAuthentication.authenticateAsync({ promptMessage: 'Use Face ID', disableDeviceFallback: true });
  await deviceStorage.setItem(WAS_ASKED, 'true');
  return getFaceIdPermission();
}
