import { localBackendAddress } from './localBackend';
import { buildSettings } from './settings';

export const apiAddress = () => buildSettings.API_URL || `${localBackendAddress()}/api`;
