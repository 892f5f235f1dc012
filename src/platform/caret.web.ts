export const HIDES_CARET = false;
