import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button';
import { SCREEN_WIDTH, spacing } from '@/components/tokens';
import type { TRSFeaturedService } from '@/data/records/salonService';
import { strings } from '@/text/strings';

import { TRSServiceCard } from './TRSServiceCard';

/** Its place in the carousel, with room for its shadow. */
export const FEATURED_CARD = { width: Math.min(315, SCREEN_WIDTH - 2 * spacing.lg), height: 294 };
const CONTENT_HEIGHT = 180;

export const TRSFeaturedServiceCard = ({
  service,
  onSelect,
}: {
  service: TRSFeaturedService;
  onSelect: () => void;
}) => (
  <View role="group" aria-label={service.name} style={styles.card}>
    <TRSServiceCard
      isSelected
      service={service}
      name={service.name}
      promoMessage={service.promoMessage}
      contentHeight={CONTENT_HEIGHT}
    >
      <Button large inverseStyle title={strings.COMMON.select} onPress={onSelect} style={styles.button} />
    </TRSServiceCard>
  </View>
);

const styles = StyleSheet.create({ card: { width: FEATURED_CARD.width }, button: { marginTop: 0 } });
