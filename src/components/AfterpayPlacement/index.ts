export { AfterpayPlacement as default } from './AfterpayPlacement';
export { AfterpayModal } from './AfterpayModal';
export { AFTERPAY_CONSTANTS } from './constants';
