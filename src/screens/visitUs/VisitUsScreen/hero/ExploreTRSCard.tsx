import { Button } from '@/components/Button';
import { visitUsTestIds } from '@/components/testIds';
import { useCustomerTRS } from '@/data/queries/salons';
import { useIsSignedIn } from '@/data/selectors/session';
import { useAnalytics } from '@/integrations/analytics';
import { go } from '@/navigation/go';
import { AUTHENTICATION_SCREEN } from '@/navigation/routes';
import { strings } from '@/text/strings';

import { HeroCard, TitleInfoView } from './HeroCard';

const texts = strings.EXPLORE_TRS_CARD;

export function ExploreTRSCard() {
  const { tressary } = useCustomerTRS();
  const isSignedIn = useIsSignedIn();
  const { trackEvent } = useAnalytics();
  return (
    <HeroCard
      title={texts.title}
      info={<TitleInfoView title={texts.infoTitle} info={texts.info} />}
      imageUrl={tressary?.imageUrl}
    >
      <Button
        large
        title={texts.bookAppointmentCTA}
        testID={visitUsTestIds.EXPLORE_TRS_CARD.bookAppointmentCTA}
        onPress={() => {
          trackEvent({ eventName: 'VISIT_US_HERO_CARD_EXPLORE_TRSS' });
          if (!isSignedIn) go(AUTHENTICATION_SCREEN);
          else go('BookingFlow');
        }}
      />
    </HeroCard>
  );
}
