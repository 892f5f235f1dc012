/**
 * An address as the app compares it with those that it waits for. A campaign's values, which the app adds itself, don't
 * make it another one; since the first of them may stand behind the "?", all marks between values read the same.
 */
export const comparableAddress = (url: string) => url.replace(/[?&]utm_[^&#]*/g, '').replaceAll('?', '&');
