/** On phones lists follow the finger by themselves. */
export function startMouseDragging() {}
