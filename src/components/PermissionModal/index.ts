export { GEOLOCATION_INTENTS } from './explanations';
export { PermissionModalsProvider, usePermissionModal } from './PermissionModalsProvider';
