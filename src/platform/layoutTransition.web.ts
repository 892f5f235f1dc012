/** A browser would stretch the view, texts and all, from its old size to the new. */
export const layoutTransition = undefined;
