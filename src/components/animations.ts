/** In milliseconds. */
export const animDuration = { xShort: 100, short: 200, medium: 400, long: 1000 } as const;
