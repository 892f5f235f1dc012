import { Platform } from 'react-native';

export const OS = Platform.OS as 'ios' | 'android';
export const OS_VERSION = String(Platform.Version);
export const IS_BROWSER = false;
