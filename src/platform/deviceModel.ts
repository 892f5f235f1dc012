// Apart from `device`, which is part of the start: in a browser these take a parser of user agents.
import { brand, modelName } from 'expo-device';

export const DEVICE_MODEL = modelName ?? '';
export const DEVICE_BRAND = brand ?? '';
