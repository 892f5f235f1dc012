import { localBackendAddress } from './localBackend';

/** A path alone names a file of the local back end. */
export const wholeAddress = (address: string) =>
  /^\/(?!\/)/.test(address) ? localBackendAddress() + address : address;
