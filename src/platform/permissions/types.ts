import type { PermissionStatus } from './status';

export interface PermissionSource {
  getStatus: () => Promise<PermissionStatus>;
  /** The system's own question. What came of it is read from the status. */
  request: () => Promise<unknown>;
}
