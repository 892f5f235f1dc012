import { SectionBoundary } from '@/components/ErrorBoundary';
import { MustHavesSectionView } from '@/components/ProductSections';
import { YourColorYourWaySectionView } from '@/components/YourColorYourWaySectionView';
import type { TRSDashboardSection } from '@/data/records/dashboard';

import { MembershipSectionView } from './MembershipSectionView';
import { VisitUsServicePackagesSection } from './VisitUsServicePackagesSection';
import { VisitUsScreenHeroCard } from './hero/VisitUsScreenHeroCard';

const YOUR_WAY_EVENTS = {
  bookAtTRS: 'VISIT_US_YCYR_BOOKING',
  bopis: 'VISIT_US_YCYR_BOPIS',
  doorDash: 'VISIT_US_YCYR_DOOR_DASH',
} as const;

export const TRSDashboardSectionsView = ({ sections }: { sections: TRSDashboardSection[] }) =>
  sections.map((section) => (
    <SectionBoundary key={section.code} content={[section.data]}>
      <Section {...section} />
    </SectionBoundary>
  ));

function Section({ code, data }: TRSDashboardSection) {
  switch (code) {
    case 'closest-appointment':
      return <VisitUsScreenHeroCard data={data} />;
    case 'membership':
      return <MembershipSectionView data={data} />;
    case 'trs-must-haves':
      return (
        <MustHavesSectionView data={data} noDescription eventName="VISIT_US_MUST_HAVES_SECTION_ITEM_TAP" />
      );
    case 'trs-your-color-your-way':
      return <YourColorYourWaySectionView data={data} analyticsEvents={YOUR_WAY_EVENTS} />;
    case 'trs-service-packages':
      return <VisitUsServicePackagesSection trsServicePackages={data} />;
    default:
      console.error(`Unhandled trs dashboard section with code ${code}`);
      return null;
  }
}
