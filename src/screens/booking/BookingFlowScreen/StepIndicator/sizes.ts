/** Diameter of a step's ring. */
export const STEP_VIEW_SIZE = 38;
/** Of the disc inside it. */
export const STEP_VIEW_CONTENT_WRAPPER_SIZE = 34;
/** Of the tick. */
export const STEP_VIEW_CONTENT_SIZE = 18;
export const STEP_CONNECTOR_HEIGHT = 2;
