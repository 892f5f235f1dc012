import type { MapPlace } from './mapPlace';
import { positionText } from './mapPlace';
import { openUrl } from './openUrl.web';
import { buildSettings } from './settings';

/** A browser has no map application: a map page opens in a window of its own. */
export function openNativeMap({ name, coordinates }: MapPlace) {
  const position = positionText(coordinates);
  return openUrl(`${buildSettings.MAP_URL}?q=${encodeURIComponent(name)}${position && `&ll=${position}`}`);
}
