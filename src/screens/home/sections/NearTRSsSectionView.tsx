import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Button } from '@/components/Button';
import { Card } from '@/components/Card';
import { Image } from '@/components/Image';
import { ScreenSection } from '@/components/ScreenSection';
import { Text } from '@/components/Text';
import { Colors, spacing } from '@/components/tokens';
import type { SectionData } from '@/data/records/dashboard';
import type { ClosestTressarysResponse } from '@/data/records/salon';
import { useIsSignedIn } from '@/data/selectors/session';
import { useAnalytics } from '@/integrations/analytics';
import { go } from '@/navigation/go';
import { AUTHENTICATION_SCREEN } from '@/navigation/routes';
import { useBookAtSalon } from '@/navigation/useBookAtSalon';
import { strings } from '@/text/strings';

import { CardRow } from './CardRow';

const texts = strings.DASHBOARD_TRSS_NEAR_ME;

export function NearTRSsSectionView({ data }: { data: SectionData<'near-trss'> }) {
  const width = 0.7 * useWindowDimensions().width;
  const isSignedIn = useIsSignedIn();
  const bookAtSalon = useBookAtSalon();
  const { trackEvent, trackLegacyEvent } = useAnalytics();

  const book = ({ _id, name }: ClosestTressarysResponse) => {
    if (!isSignedIn) {
      go(AUTHENTICATION_SCREEN);
      return trackEvent({ eventName: 'TRSS_NEAR_YOU_BOOK_NOW_GUEST' });
    }
    trackEvent({ eventName: 'TRSS_NEAR_YOU_BOOK_NOW', properties: { trsName: name } });
    trackLegacyEvent({ event: 'TRSS_NEAR_YOU_BOOK_NOW', eventParams: [name] });
    bookAtSalon(_id);
  };

  return (
    <ScreenSection title={texts.title} subtitle={texts.subtitle} noContentPadding>
      <CardRow>
        {data.tressarys?.map((salon) => (
          <Card key={salon._id} style={[styles.card, { width }]}>
            <Image source={{ uri: salon.thumb }} resizeMode="cover" style={styles.picture} />
            <View role="group" aria-label={salon.name} style={styles.texts}>
              <Text type="H2" numberOfLines={1} style={styles.name}>
                {salon.name}
              </Text>
              <Text type="P3_SLH" color={Colors.textColor4} numberOfLines={2} style={styles.address}>
                {salon.shortAddress}
              </Text>
              <Button large inverseStyle title={texts.bookNowButton} onPress={() => book(salon)} />
            </View>
          </Card>
        ))}
      </CardRow>
    </ScreenSection>
  );
}

const styles = StyleSheet.create({
  card: { padding: 0, overflow: 'hidden' },
  picture: { width: '100%', height: 168, backgroundColor: Colors.uiColor11 },
  texts: { flexGrow: 1, padding: spacing.lg },
  name: { marginBottom: spacing['2xs'], textTransform: 'uppercase' },
  address: { flexGrow: 1 },
});
