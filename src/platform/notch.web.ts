/** A browser keeps its own bars outside the page. */
export const getStatusBarHeight = () => 0;
export const getBottomSpace = () => 0;
