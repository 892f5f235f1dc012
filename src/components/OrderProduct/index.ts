export { DoorDashLogo } from './DoorDashEligibility';
export { NextShipmentProductItem } from './NextShipmentProductItem';
export { OrderProduct } from './OrderProduct';
export { linePicture } from './lineTexts';
