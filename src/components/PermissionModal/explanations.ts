import { images } from '@/assets/images';
import cameraPermission from '@/assets/images/cameraPermission.webp';
import micPermission from '@/assets/images/micPermission.webp';
import notificationPermission from '@/assets/images/notificationPermission.webp';
import type { ImageSource } from '@/components/Image';
import type { PermissionType } from '@/platform/permissions';
import { strings } from '@/text/strings';

/** Why the location is wanted. */
export const GEOLOCATION_INTENTS = { TRESSARY: 'tressary', DELIVERY: 'delivery' } as const;
export type GeolocationIntent = (typeof GEOLOCATION_INTENTS)[keyof typeof GEOLOCATION_INTENTS];

interface Explanation {
  title: string;
  bodyText: string;
  image: ImageSource;
}

const explanations: Record<PermissionType, Explanation> = {
  CAMERA: { ...strings.CAMERA_PERMISSIONS_MODAL, image: cameraPermission },
  MICROPHONE: { ...strings.MICROPHONE_PERMISSIONS_MODAL, image: micPermission },
  GEOLOCATION: { ...strings.GEOLOCATION_TRESSARY_PERMISSIONS_MODAL, image: images.PRO_PLUS_ICONS.MAP },
  PUSH_NOTIFICATIONS: { ...strings.PUSH_NOTIFICATIONS_PERMISSIONS_MODAL, image: notificationPermission },
  FILE: { ...strings.FILE_PERMISSIONS_MODAL, image: cameraPermission },
};

export function explanationOf(type: PermissionType, intent?: GeolocationIntent): Explanation {
  const isDelivery = type === 'GEOLOCATION' && intent === GEOLOCATION_INTENTS.DELIVERY;
  return { ...explanations[type], ...(isDelivery && strings.GEOLOCATION_DELIVERY_PERMISSIONS_MODAL) };
}
