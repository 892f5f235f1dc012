import { openUrl } from '@/platform/openUrl';
import { buildSettings } from '@/platform/settings';

/** A perk names a path of the app, such as "/shop". */
export const openPerkLink = (path: string) => void openUrl(`${buildSettings.CUSTOM_URL_SCHEME}:/${path}`);
