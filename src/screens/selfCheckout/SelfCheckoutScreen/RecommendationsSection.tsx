import { HorizontalCarousel } from '@/components/HorizontalCarousel';
import { ScreenSection } from '@/components/ScreenSection';
import type { RecommendedProduct } from '@/data/api/operations/appointment';
import { useAnalytics } from '@/integrations/analytics';
import { strings } from '@/text/strings';

interface RecommendationsSectionProps {
  recommendations: RecommendedProduct[];
  onButtonPress: (productId: number) => void;
}

export function RecommendationsSection({ recommendations, onButtonPress }: RecommendationsSectionProps) {
  const { trackEvent } = useAnalytics();
  return (
    <ScreenSection noContentPadding title={strings.RECOMMENDATIONS_SECTION.title}>
      <HorizontalCarousel
        items={recommendations.map(({ id, name, description, imagery, price }) => ({
          id: String(id),
          title: name,
          subtitle: description,
          imageUrl: imagery?.thumb?.url ?? '',
          price,
        }))}
        onButtonTap={({ id, title }) => {
          trackEvent({ eventName: 'SELF_CHECKOUT_XSELL_ITEM_TAP', properties: { xSellItemTitle: title } });
          onButtonPress(Number(id));
        }}
      />
    </ScreenSection>
  );
}
