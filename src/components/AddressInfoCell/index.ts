export * from './AddressInfoCell';
