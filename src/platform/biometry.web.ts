import type { PermissionStatus } from './permissions/status';

export type Biometry = 'face' | 'fingerprint';

/** Browsers keep passwords in their own way, and offer to. */
export const getAvailableBiometryType = async (): Promise<Biometry | null> => null;
export const getFaceIdPermission = async (): Promise<PermissionStatus> => 'unavailable';
export const requestFaceIdPermission = () => getFaceIdPermission();
