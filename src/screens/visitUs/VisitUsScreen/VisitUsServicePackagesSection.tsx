import { TRSServicePackagesCarousel } from '@/components/TRSServicePackagesCarousel';
import type { SectionData } from '@/data/records/dashboard';
import { go } from '@/navigation/go';
import { TRS_PACKAGES_WEBVIEW_SCREEN } from '@/navigation/routes';

interface VisitUsServicePackagesSectionProps {
  trsServicePackages: SectionData<'trs-service-packages'>;
}

export const VisitUsServicePackagesSection = ({ trsServicePackages }: VisitUsServicePackagesSectionProps) => (
  <TRSServicePackagesCarousel
    trsServicePackages={trsServicePackages}
    onBookTap={() => go('BookingFlow')}
    onBuyAgainTap={() => go(TRS_PACKAGES_WEBVIEW_SCREEN)}
  />
);
