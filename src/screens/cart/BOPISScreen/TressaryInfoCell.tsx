import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button';
import { RadioButton } from '@/components/RadioButton';
import { Text } from '@/components/Text';
import { testIds } from '@/components/testIds';
import { Colors, containerStyles, spacing } from '@/components/tokens';
import type { PickUpLocation } from '@/data/records/shop';
import { strings } from '@/text/strings';

import { nameWithDistance } from '../pickUp';

const texts = strings.BOPIS_SCREEN;
/** From Sunday on. */
const DAYS = Object.values(strings.WEEKDAYS);

interface TressaryInfoCellProps {
  store: PickUpLocation;
  disabled: boolean;
  isChosen: boolean;
  onChoose: () => void;
}

/** A salon to choose. Its hours lie beside the radio button, not in it: a keyboard must reach both. */
export function TressaryInfoCell({ store, disabled, isChosen, onChoose }: TressaryInfoCellProps) {
  const [showsHours, setShowsHours] = useState(false);
  const name = nameWithDistance(store);
  const address = `${store.address1}, ${store.city}, ${store.zip}`;

  return (
    <View>
      <RadioButton
        circled
        active={isChosen && !disabled}
        disabled={disabled}
        label={`${name}, ${address}`}
        onValueChange={onChoose}
        style={styles.radio}
      >
        {disabled && <View style={styles.strike} />}
        <View style={[styles.texts, disabled && styles.disabled]}>
          <Text type="P1_B">{name}</Text>
          <Text type="P3_SLH">{address}</Text>
        </View>
      </RadioButton>
      {!disabled && (
        <View style={styles.indented}>
          <Button
            secondary
            title={showsHours ? texts.hideHoursButton : texts.viewHoursButton}
            testID={testIds.SUBSCRIPTION.changeSubscriptionAddress}
            aria-expanded={showsHours}
            onPress={() => setShowsHours(!showsHours)}
          />
          {showsHours && <OpeningHours days={store.hours} />}
        </View>
      )}
    </View>
  );
}

const OpeningHours = ({ days }: { days: PickUpLocation['hours'] }) => (
  <View style={styles.hours}>
    {days?.map(({ weekday, open, hours }) => (
      <View key={weekday} style={containerStyles.rowWithSpaceBetween}>
        <Text type="P3">{DAYS[weekday]}</Text>
        <Text type="P3">
          {open && hours?.[0]
            ? `${hours[0].startTime} - ${hours[0].endTime}`.toUpperCase()
            : texts.closedLabel}
        </Text>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  radio: { paddingBottom: 0 },
  texts: { flex: 1 },
  disabled: { opacity: 0.6 },
  // Across the radio button's circle.
  strike: {
    position: 'absolute',
    top: 23.5,
    left: 0,
    width: 16,
    height: 1,
    backgroundColor: Colors.uiColor6,
    transform: [{ rotate: '135deg' }],
  },
  indented: { marginLeft: spacing['2xl'] },
  hours: {
    paddingVertical: spacing['2xs'],
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: Colors.uiColor5,
  },
});
