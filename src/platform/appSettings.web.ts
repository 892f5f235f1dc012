/** Pages can't open the browser's settings. */
export function openAppSettings() {}
