import type { MapPlace } from './mapPlace';
import { positionText } from './mapPlace';
import { openUrl } from './openUrl';
import { OS } from './os';

/** Shows a place in the phone's map application. Tells whether there was one. */
export const openNativeMap = ({ name, coordinates }: MapPlace) =>
  openUrl(`${OS === 'ios' ? 'maps://' : 'geo:'}${positionText(coordinates)}?q=${encodeURIComponent(name)}`);
