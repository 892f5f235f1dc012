/*
 * Offers other bookable salons of the same region as a row of cards that scrolls sideways. The
 * salon list comes from a query, nearbySalons filters and sorts it, and a tap on a card passes
 * that salon's id to chooseSalon.
 */
import { memo } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { FramedCard } from '@/components/Card';
import { Text } from '@/components/Text';
import { TextButton } from '@/components/TextButton';
import { testIds } from '@/components/testIds';
import { spacing } from '@/components/tokens';
import { useTRSLocations } from '@/data/queries/salons';
import { getAddressWithDistance } from '@/text/addressTexts';
import { strings } from '@/text/strings';

import { bookingStyles } from '../../bookingStyles';
import { chooseSalon } from '../chooseSalon';

import { nearbySalons } from './nearbySalons';

const texts = strings.DATE_STEP_VIEW;
const ids = testIds.BOOK_APPOINTMENT_DATE_LOCATION_SCREEN;

interface NearbyTRSsCarouselProps {
  regionId: number;
  /**
   * The salon now shown in the date step, which is left out of the row.
   */
  trsId: number;
}

/**
 * Both props are numbers, so memo's shallow comparison works: choosing a day or a slot redraws the
 * date step but doesn't filter and sort the salons again.
 */
export const NearbyTRSsCarousel = memo(function NearbyTRSsCarousel({
  regionId,
  trsId,
}: NearbyTRSsCarouselProps) {
  const { tressarys } = useTRSLocations();
  // The list arrives nearest first, compared as numbers: distances of '10', none and '2.5' give
  // 2.5, 10 and then the salon without a distance. Sorting works on the filtered copy, so the
  // query's own array keeps its order. With no match the titles stay above an empty row.
  return (
    <>
      <View style={styles.titles}>
        <Text type="H2" role="heading">
          {texts.nearbyLocationsTitle}
        </Text>
        <Text type="P3">{texts.nearbyLocationsSubtitle}</Text>
      </View>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.cards}>
        {nearbySalons(tressarys, regionId, trsId).map(({ id, neighborhood, city, state, distance }) => (
          <SuggestedLocationCard
            key={id}
            title={neighborhood}
            subtitle={getAddressWithDistance(city, state, distance)}
            onCTATap={() => chooseSalon(id)}
          />
        ))}
      </ScrollView>
    </>
  );
});

/**
 * The title is also put into both test ids, so cards can be told apart by neighborhood.
 */
const SuggestedLocationCard = ({
  title,
  subtitle,
  onCTATap,
}: {
  title: string;
  subtitle: string;
  onCTATap: () => void;
}) => (
  <FramedCard testID={strings.formatString(ids.suggestedLocation, title)} propStyles={styles.card}>
    <Text
      type="H3"
      testID={strings.formatString(ids.suggestedLocationTitle, title)}
      style={bookingStyles.upperCase}
    >
      {title}
    </Text>
    <Text type="P2" numberOfLines={2}>
      {subtitle}
    </Text>
    <TextButton text={strings.BOOK_APPOINTMENT.viewAvailability} onTap={onCTATap} />
  </FramedCard>
);

/**
 * Cards have a fixed size so that the row stays even. The subtitle is therefore cut after two
 * lines, and space-between keeps the link at the bottom edge.
 */
const styles = StyleSheet.create({
  titles: { paddingHorizontal: spacing.lg, paddingTop: spacing['2xs'] },
  cards: { padding: spacing.lg, paddingTop: spacing.sm, gap: spacing.sm },
  card: { width: 260, height: 120, justifyContent: 'space-between' },
});
