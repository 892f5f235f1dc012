import Constants from 'expo-constants';
import { brand, modelName } from 'expo-device';

export const APP_VERSION = Constants.expoConfig?.version ?? '';
export const DEVICE_MODEL = modelName ?? '';
export const DEVICE_BRAND = brand ?? '';
