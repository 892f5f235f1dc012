/** Phones have no keyboard to follow a link with. */
export const pressedByEnter = (_press: () => void) => ({});
