import { buildSettings } from './settings';

export function apiAddress() {
  return buildSettings.API_URL || '/api';
}
