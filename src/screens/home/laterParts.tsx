import { MustHavesSectionView, XSellSectionView } from '@/components/ProductSections';
import { SelfCheckInModal } from '@/components/SelfCheckInModal';
import { YourColorYourWaySectionView } from '@/components/YourColorYourWaySectionView';

import { AppointmentsSection } from './sections/AppointmentsSection';
import { HelpSectionView } from './sections/HelpSectionView';
import { HowToSectionView } from './sections/HowToSectionView';
import { NearTRSsSectionView } from './sections/NearTRSsSectionView';
import { ReadyForRefreshSection } from './sections/ReadyForRefreshSection';
import { ShopBundlesSectionView } from './sections/ShopBundlesSectionView';
import { TRSReviewSection } from './sections/TRSReviewSection/TRSReviewSection';
import { UpcomingShipmentsSection } from './sections/UpcomingShipmentsSection';
import { VirtualTryOnSectionView } from './sections/VirtualTryOnSectionView';
import { firstSections } from './sections/firstSections';
import type { SectionViews } from './sections/sectionViews';

const YOUR_WAY_EVENTS = {
  bookAtTRS: 'DASHBOARD_YCYR_BOOKING',
  bopis: 'DASHBOARD_YCYR_BOPIS',
  doorDash: 'DASHBOARD_YCYR_DOOR_DASH',
} as const;

const sectionViews: SectionViews = {
  ...firstSections,
  'upcoming-appointments': AppointmentsSection,
  'upcoming-shipments': UpcomingShipmentsSection,
  'ready-for-refresh': ReadyForRefreshSection,
  'your-color-your-way': ({ data }) => (
    <YourColorYourWaySectionView data={data} analyticsEvents={YOUR_WAY_EVENTS} />
  ),
  'near-trss': NearTRSsSectionView,
  xsell: XSellSectionView,
  'must-haves': ({ data }) => (
    <MustHavesSectionView data={data} eventName="DASHBOARD_MUST_HAVES_SECTION_ITEM_TAP" />
  ),
  'shop-bundles': ShopBundlesSectionView,
  'virtual-try-on': VirtualTryOnSectionView,
  'how-to': HowToSectionView,
  'contact-us': HelpSectionView,
  'trs-review': TRSReviewSection,
};

/** What the home tab does without at the start: it comes with the later screens. Import only its type from the tab. */
export const laterParts = { sectionViews, SelfCheckInModal };
export type LaterParts = typeof laterParts;
