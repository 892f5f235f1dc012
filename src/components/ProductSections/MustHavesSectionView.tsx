import { HorizontalCarousel } from '@/components/HorizontalCarousel';
import { ScreenSection } from '@/components/ScreenSection';
import type { SectionData } from '@/data/records/dashboard';
import type { AnalyticsEvent } from '@/integrations/analytics';
import { useAnalytics } from '@/integrations/analytics';
import { VisitUsSelectors } from '@/integrations/personalisation';
import { strings } from '@/text/strings';

import { useOfferedProducts } from './useOfferedProducts';

const texts = strings.DASHBOARD_MUST_HAVES_SECTION;

interface MustHavesSectionViewProps {
  data: SectionData<'must-haves'>;
  noDescription?: boolean;
  /** Reports a tap on a product. */
  eventName: AnalyticsEvent;
}

export function MustHavesSectionView({ data, noDescription = false, eventName }: MustHavesSectionViewProps) {
  // One campaign serves both tabs.
  const { items, openProduct } = useOfferedProducts(VisitUsSelectors.RECOMMENDED_PRODUCTS, data);
  const { trackEvent, trackLegacyEvent } = useAnalytics();

  return (
    <ScreenSection title={texts.title} subtitle={noDescription ? '' : texts.subtitle} noContentPadding>
      <HorizontalCarousel
        items={items}
        onItemTap={(item) => {
          trackEvent({ eventName, properties: { itemTitle: item.title } });
          trackLegacyEvent({ event: 'DASHBOARD_MUST_HAVES_SECTION_ITEM_TAP', eventParams: [item.title] });
          openProduct(item);
        }}
      />
    </ScreenSection>
  );
}
