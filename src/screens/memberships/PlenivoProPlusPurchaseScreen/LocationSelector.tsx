/*
 * Shows the chosen salon with its picture and its address with distance, and beside it a button
 * for choosing another. The parent owns the choice: this component only reports the tap and draws
 * whatever salon it is given next.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button';
import { LocationPresenter } from '@/components/LocationPresenter';
import { Text } from '@/components/Text';
import { spacing } from '@/components/tokens';
import { getAddressWithDistance } from '@/text/addressTexts';
import { strings } from '@/text/strings';

import type { OfferSalon } from './offer';

interface LocationSelectorProps {
  selectedLocation: OfferSalon;
  /** The salon is changed elsewhere, by the booking: there is no button then. */
  isUpdatable: boolean;
  /**
   * Can be called only while isUpdatable is false, since the button is not drawn otherwise.
   */
  onUpdateTap: () => void;
}

export function LocationSelector({ selectedLocation, isUpdatable, onUpdateTap }: LocationSelectorProps) {
  // A salon may come without a neighborhood; its title is then an empty string.
  const { neighborhood, thumb, city, state, distance } = selectedLocation;
  const { title } = strings.LOCATION;
  return (
    <View accessibilityLabel={title} accessibilityHint={title} style={styles.box}>
      <Text type="H3" role="heading">
        {title}
      </Text>
      <View style={styles.row}>
        <View style={styles.salon}>
          <LocationPresenter
            title={neighborhood ?? ''}
            tressaryImageUrl={thumb}
            subtitle={getAddressWithDistance(city, state, distance)}
          />
        </View>
        {!isUpdatable && (
          <Button inverseStyle title={strings.COMMON.update} style={styles.update} onPress={onUpdateTap} />
        )}
      </View>
    </View>
  );
}

/**
 * The salon takes up the width that the button leaves, or the whole row when there is no button.
 */
const styles = StyleSheet.create({
  box: { gap: spacing.sm },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing['2xs'] },
  salon: { flex: 1 },
  update: { marginTop: 0, alignSelf: 'center' },
});
