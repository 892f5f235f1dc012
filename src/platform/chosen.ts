/** Tells screen readers whether a button is the chosen one of its kind. */
export const chosen = (isChosen: boolean): object => ({ 'aria-selected': isChosen });
