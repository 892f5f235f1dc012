import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Dropdown } from '@/components/Dropdown';
import { RadioButton } from '@/components/RadioButton';
import { Text } from '@/components/Text';
import { testIds } from '@/components/testIds';
import { Colors, spacing } from '@/components/tokens';
import { formatPriceDecimals } from '@/text/prices';
import { strings } from '@/text/strings';

const texts = strings.SHOPPING_BAG.PRODUCT;
const ONCE: number = 0;

interface ItemSubscribeProps {
  /** Weeks between deliveries. */
  frequency: number;
  /** Those on offer, joined by commas. */
  frequencies: string;
  oneTimePrice?: number;
  subPrice?: number;
  /** Ends when the change has, for better or worse. */
  onChangeFrequency: (weeks: number) => Promise<unknown>;
}

const priceText = (price?: number) => (typeof price === 'number' ? formatPriceDecimals(price) : '');

/** How often a line comes. It shows a pick while that is sent, and otherwise what the bag holds. */
export function ItemSubscribe({
  frequency,
  frequencies,
  oneTimePrice,
  subPrice,
  onChangeFrequency,
}: ItemSubscribeProps) {
  const [picked, setPicked] = useState<number>();
  const [isAboutToPick, setAboutToPick] = useState(false);
  const shown = picked ?? frequency;
  const isOn = shown > ONCE || isAboutToPick;

  const pick = async (weeks: number) => {
    setAboutToPick(false);
    setPicked(weeks);
    await onChangeFrequency(weeks);
    setPicked((latest) => (latest === weeks ? undefined : latest));
  };
  const options = [
    { label: strings.formatString(texts.oneTime, priceText(oneTimePrice)), value: ONCE },
    ...frequencies
      .split(',')
      .map(Number)
      .map((value) => ({ label: strings.formatString(texts.everyWeek, value, priceText(subPrice)), value })),
  ];

  return (
    <View style={styles.container}>
      <RadioButton
        circled
        active={isOn}
        label={texts.subscribe + texts.save}
        onValueChange={() => (shown > ONCE ? pick(ONCE) : setAboutToPick(!isOn))}
      >
        <Text type="P3" style={styles.label}>
          {texts.subscribe}
          <Text type="P3_B" color={Colors.ctaColor1}>
            {texts.save}
          </Text>
        </Text>
      </RadioButton>
      {isOn && (
        <Dropdown
          items={options}
          value={shown}
          defaultValue={ONCE}
          accessibilityLabel={texts.frequency}
          testID={testIds.selectFrequencyDropdown}
          disableError
          onChange={(weeks) => weeks !== null && pick(weeks)}
          style={styles.dropdown}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  container: { borderTopWidth: 1, borderColor: Colors.uiColor4 },
  label: { flexShrink: 1 },
  dropdown: { marginBottom: spacing.lg },
});
