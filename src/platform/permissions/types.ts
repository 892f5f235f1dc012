import type { PermissionStatus } from '../permission';

export interface PermissionSource {
  getStatus: () => Promise<PermissionStatus>;
  /** The system's own question. */
  request: () => Promise<PermissionStatus>;
}
