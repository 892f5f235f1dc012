/** The end of a drag presses nothing on phones. */
export function dropNextPress() {}
