import { images } from '@/assets/images';
import { buildSettings } from '@/platform/settings';

/** Values of a reservation's `status`. */
export const RESERVATION_STATUS = {
  OPEN: 'OPEN',
  SCHEDULED_BREAK: 'SCHEDULED-BREAK',
  IN_PROGRESS: 'IN-PROGRESS',
  CANCELLED: 'CANCELLED',
  NOSHOW: 'NO-SHOW',
  COMPLETED: 'COMPLETED',
  CHARGED: 'CHARGED',
} as const;

/** Values of an appointment's `currentFlowState.state`, in the order of a visit. */
export const APPOINTMENT_FLOW_STATE = {
  UNSTARTED: 'UNSTARTED',
  CHECKED_IN: 'CHECKED-IN',
  CONSULTATION: 'CONSULTATION',
  TREATMENTS: 'TREATMENTS',
  PROCESSING: 'PROCESSING',
  POST_PROCESSING: 'POST-PROCESSING',
  SERVICE_COMPLETE: 'SERVICE-COMPLETE',
} as const;

/** Values of an appointment's `currentCheckoutState`. */
export const CHECKOUT_STATE = { PRE_CHECKOUT: 'PRE_CHECKOUT', IN_CHECKOUT: 'IN_CHECKOUT' } as const;

const PODCAST_PAGES = `${buildSettings.WEBSITE_URL}/podcasts`;

/** To listen to while the color works. */
export const PODCAST_LINKS = [
  {
    title: 'From Kitchen Table to Color House',
    subTitle: 'How our founder mixed her first shade',
    image: images.PODCAST.FOUNDERS,
    link: `${PODCAST_PAGES}/kitchen-table`,
  },
  {
    title: 'Bold at Any Age',
    subTitle: 'On change, courage and a very red bob',
    image: images.PODCAST.BOLD,
    link: `${PODCAST_PAGES}/bold-at-any-age`,
  },
  {
    title: 'Back to the Roots',
    subTitle: 'What your hair remembers',
    image: images.PODCAST.ROOTS,
    link: `${PODCAST_PAGES}/back-to-the-roots`,
  },
  {
    title: 'A Salon for Everyone',
    subTitle: 'Why we opened the first Tressary',
    image: images.PODCAST.SALON,
    link: `${PODCAST_PAGES}/a-salon-for-everyone`,
  },
];
