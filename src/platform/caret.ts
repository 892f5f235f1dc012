import { brand } from 'expo-device';

import { OS_VERSION } from './os';

const FAULTY_BRANDS = ['redmi', 'xiaomi', 'poco', 'pocophone'];

/** Newer phones of this maker crash while they draw the caret of some text fields. */
export const HIDES_CARET = FAULTY_BRANDS.includes(brand?.toLowerCase() ?? '') && Number(OS_VERSION) > 28;
