/*
 * Shows the salon's picture above three rows: one leads to booking at that salon, the other two to
 * the shop. The parent passes the section's data and an event name for each row, so the names can
 * differ with the place where the section stands. Booking asks for a signed-in customer; the shop
 * rows are open to anyone.
 */
import { StyleSheet, View } from 'react-native';

import { svgIcons } from '@/assets/svgIcons';
import { Card } from '@/components/Card';
import { Image } from '@/components/Image';
import { ListTile } from '@/components/ListTile';
import { ScreenSection } from '@/components/ScreenSection';
import { visitUsTestIds } from '@/components/testIds';
import { Colors, SCREEN_WIDTH, spacing } from '@/components/tokens';
import type { SectionData } from '@/data/records/dashboard';
import { useIsSignedIn } from '@/data/selectors/session';
import type { AnalyticsEvent } from '@/integrations/analytics';
import { useAnalytics } from '@/integrations/analytics';
import { go } from '@/navigation/go';
import { AUTHENTICATION_SCREEN, SHOP_SCREEN } from '@/navigation/routes';
import { useBookAtSalon } from '@/navigation/useBookAtSalon';
import { strings } from '@/text/strings';

const texts = strings.DASHBOARD_YOUR_COLOR_YOUR_WAY_SECTION;
const ids = visitUsTestIds.DASHBOARD_YOUR_COLOR_YOUR_WAY_SECTION.options;

interface YourColorYourWaySectionViewProps {
  data?: SectionData<'your-color-your-way'>;
  analyticsEvents: Record<'bookAtTRS' | 'bopis' | 'doorDash', AnalyticsEvent>;
}

/** Three ways to get color: at the salon, picked up there, or delivered. */
export function YourColorYourWaySectionView({ data, analyticsEvents }: YourColorYourWaySectionViewProps) {
  const isSignedIn = useIsSignedIn();
  const bookAtSalon = useBookAtSalon();
  const { trackEvent } = useAnalytics();
  // Without data the section takes no room at all. The hooks have to stay above this return, and
  // the handlers below may count on `data` being there.
  if (!data) return null;

  // A signed-out customer is sent to sign in, and the tap isn't reported as a booking. Otherwise
  // the event goes out first, then booking opens for the salon in `data`.
  const book = () => {
    if (!isSignedIn) return go(AUTHENTICATION_SCREEN);
    trackEvent({ eventName: analyticsEvents.bookAtTRS });
    bookAtSalon(data.trs.id);
  };
  // Pickup and delivery end on the same screen, so the event is the only thing here that tells
  // them apart.
  const shop = (eventName: AnalyticsEvent) => {
    trackEvent({ eventName });
    go(SHOP_SCREEN);
  };

  return (
    <ScreenSection title={texts.title} subtitle={texts.subtitle}>
      <Card style={styles.card}>
        <Image source={{ uri: data.trs.thumb }} resizeMode="cover" style={styles.cover} />
        <View style={styles.options}>
          <ListTile
            {...texts.bookingOption}
            hideTopDivider
            leading={svgIcons.TRS}
            testID={ids.booking}
            onTap={book}
          />
          <ListTile
            {...texts.bopisOption}
            leading={svgIcons.SHOPPING_BAG}
            testID={ids.bopis}
            onTap={() => shop(analyticsEvents.bopis)}
          />
          <ListTile
            {...texts.doorDashOption}
            leading={svgIcons.TRUCK}
            testID={ids.doorDash}
            onTap={() => shop(analyticsEvents.doorDash)}
          />
        </View>
      </Card>
    </ScreenSection>
  );
}

/**
 * Without padding the picture reaches the card's edges, and the clip keeps it within the card's
 * outline; `options` gives the rows their side padding back. On a screen 390 wide the cover is 195
 * high, less `spacing.lg`.
 */
const styles = StyleSheet.create({
  card: { padding: 0, overflow: 'hidden' },
  cover: { width: '100%', height: SCREEN_WIDTH / 2 - spacing.lg, backgroundColor: Colors.uiColor11 },
  options: { paddingHorizontal: spacing.xl },
});
