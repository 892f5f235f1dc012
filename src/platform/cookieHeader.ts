export const COOKIE_HEADER = 'Cookie';
