export { StateDropdown } from './StateDropdown';
export { postalConstraints } from './postalConstraints';
export { useBillingStates } from './useBillingStates';
export { useZipLookup } from './useZipLookup';
