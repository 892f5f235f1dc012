import { images } from '@/assets/images';
import { buildSettings } from '@/platform/settings';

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
