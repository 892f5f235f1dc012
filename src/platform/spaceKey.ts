/** Phones have no keyboard to toggle a control with. */
export const toggledBySpace = (_toggle: () => void) => ({});
