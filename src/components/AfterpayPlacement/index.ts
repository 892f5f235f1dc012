export * from './AfterpayLogo';
export * from './AfterpayModal';
export * from './AfterpayPlacement';
export * from './constants';
