/** The end of a drag presses nothing on phones. */
export function dropNextPress() {}

/** Screens slide in on phones. */
export function dropStrayTaps() {}
