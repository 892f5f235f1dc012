/** The browser build acts as an Android phone, or as an iPhone with "?os=ios" in the address. */
export const OS: 'ios' | 'android' =
  new URLSearchParams(globalThis.location?.search).get('os') === 'ios' ? 'ios' : 'android';
export const OS_VERSION = '1';
export const IS_BROWSER = true;
