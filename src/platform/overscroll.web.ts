/** A browser never scrolls above the top of a page, whichever phone it acts as. */
export const CAN_OVERSCROLL = false;
