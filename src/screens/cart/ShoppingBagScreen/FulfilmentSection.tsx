import { StyleSheet, View } from 'react-native';

import { Loader } from '@/components/Loader';
import { RadioButtonCard } from '@/components/RadioButtonCard';
import { spacing } from '@/components/tokens';
import type { PickUpLocation } from '@/data/records/shop';
import { go } from '@/navigation/go';
import { BOPIS_SCREEN } from '@/navigation/routes';
import { strings } from '@/text/strings';

import { nameWithDistance } from '../pickUp';

const texts = strings.SHOPPING_BAG;

interface FulfilmentSectionProps {
  isPickUp: boolean;
  /** Without one, nothing can be picked up. */
  salon?: PickUpLocation;
  isChanging: boolean;
  /** Gets the salon's id, or null for shipping. */
  onChange: (salonId: number | null) => void;
}

export function FulfilmentSection({ isPickUp, salon, isChanging, onChange }: FulfilmentSectionProps) {
  return (
    <View role="radiogroup" style={styles.section}>
      <RadioButtonCard
        title={texts.shipToAddress}
        description=""
        selected={!isPickUp}
        onPress={() => isPickUp && onChange(null)}
      />
      <RadioButtonCard
        title={texts.inStorePickup}
        secondTitle={salon && nameWithDistance(salon)}
        description={salon ? `${salon.address1}, ${salon.city} ${salon.zip}` : texts.notAvailable}
        ctaTitle={salon && texts.seeMoreLocations}
        onPressCta={() => go(BOPIS_SCREEN, { fromShoppingBag: true })}
        selected={isPickUp}
        disabled={!salon}
        onPress={() => salon && !isPickUp && onChange(salon._id)}
      />
      {isChanging && <Loader circleRadius={17} borderWidth={4} />}
    </View>
  );
}

const styles = StyleSheet.create({ section: { gap: spacing['2xs'] } });
