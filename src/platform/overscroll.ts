import { OS } from './os';

/** Whether a page can be pulled down past its top. Where it can't, a pull is the refresh control's business. */
export const CAN_OVERSCROLL = OS === 'ios';
