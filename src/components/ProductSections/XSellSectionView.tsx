import { HorizontalCarousel } from '@/components/HorizontalCarousel';
import { ScreenSection } from '@/components/ScreenSection';
import type { SectionData } from '@/data/records/dashboard';
import { useAnalytics } from '@/integrations/analytics';
import { DashboardSelectors } from '@/integrations/personalisation';
import { useNavigations } from '@/navigation/useNavigations';
import { strings } from '@/text/strings';

import { useOfferedProducts } from './useOfferedProducts';

export function XSellSectionView({ data }: { data: SectionData<'xsell'> }) {
  const { items, openProduct } = useOfferedProducts(DashboardSelectors.RECOMMENDED_PRODUCTS, data);
  const { trackEvent } = useAnalytics();
  const { goToGiftPDP } = useNavigations();

  return (
    <ScreenSection {...strings.DASHBOARD_XSELL_SECTION} noContentPadding>
      <HorizontalCarousel
        items={items}
        onItemTap={(item) => {
          if (item.productType === 'giftcard') return goToGiftPDP();
          trackEvent({ eventName: 'XSELL_CLICKED' });
          openProduct(item);
        }}
      />
    </ScreenSection>
  );
}
