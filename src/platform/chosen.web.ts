/** In a browser a button can't be "selected", but "pressed". */
export const chosen = (isChosen: boolean): object => ({ 'aria-pressed': isChosen });
