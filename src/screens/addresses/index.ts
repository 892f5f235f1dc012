export { StateDropdown } from './StateDropdown';
export { useBillingStates } from './useBillingStates';
export { useZipLookup } from './useZipLookup';
