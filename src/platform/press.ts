/** Screens slide in on phones. */
export function dropStrayTaps() {}
