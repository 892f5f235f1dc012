/*
 * Lets the user pick a start and an end hour from two dropdowns side by side. Both values belong
 * to the owner: a pick is passed on through the update functions and shows when it returns as a
 * prop. The start narrows what the end offers. Kept here is only which sides were picked, which
 * holds back their errors until then.
 */
import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';

import { Dropdown } from '@/components/Dropdown';
import { Error } from '@/components/Input';
import { Text } from '@/components/Text';
import { strings } from '@/text/strings';

/**
 * Text and list both have a length, so one check tells whether there is an error: an empty one of
 * either kind counts as none.
 */
type Messages = string | string[];

export interface TimeRangeProps {
  label: string;
  /** The hours, from early to late. */
  items: { label: string; value: number }[];
  fromValue?: number | null;
  toValue?: number | null;
  updateFromValue: (value: number | null) => void;
  updateToValue: (value: number | null) => void;
  errors?: { from?: Messages; to?: Messages };
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** From one hour to a later one. A side shows its error once it was picked. */
export function TimeRange({
  label,
  items,
  fromValue,
  toValue,
  updateFromValue,
  updateToValue,
  errors,
  style,
  testID = 'time_range_input',
}: TimeRangeProps) {
  // Set on any change, a null value included, and not reset while the component stays mounted.
  const [touched, setTouched] = useState({ from: false, to: false });
  const description = strings.formatString(strings.TIME_RANGE.sectionAccessibilityLabel, label);
  const fromFails = touched.from && !!errors?.from?.length;
  const toFails = touched.to && !!errors?.to?.length;
  // The dropdowns get their errors with disableError set; the text for both is drawn once, below
  // the pair.
  const common = { disableError: true, placeholder: { label: strings.TIME_RANGE.placeholder } };

  // The start leaves out the last item, which is why the items have to be in order. With 7 to 11
  // it offers 7 to 10; after picking 9, the end offers 10 and 11. Without a start the end offers
  // everything. If both sides fail, there is still one message, a fixed text instead of the given
  // ones.
  return (
    <View accessibilityLabel={description} accessibilityHint={description} style={style}>
      <Text type="H3">{label}</Text>
      <View style={styles.sides}>
        <Dropdown
          {...common}
          testID={`${testID}_from`}
          label={strings.TIME_PERIODS.FROM}
          items={items.slice(0, -1)}
          value={fromValue}
          onChange={(value) => {
            setTouched({ ...touched, from: true });
            updateFromValue(value);
          }}
          error={fromFails ? errors?.from : undefined}
          style={styles.side}
        />
        <Dropdown
          {...common}
          testID={`${testID}_to`}
          label={strings.TIME_PERIODS.TO}
          items={fromValue ? items.filter(({ value }) => value > fromValue) : items}
          value={toValue}
          onChange={(value) => {
            setTouched({ ...touched, to: true });
            updateToValue(value);
          }}
          error={toFails ? errors?.to : undefined}
          style={styles.side}
        />
      </View>
      {(fromFails || toFails) && (
        <Error error={strings.VALIDATIONS_ERRORS_MESSAGES.joinWaitListNoTimeRangeSelect} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  sides: { flexDirection: 'row', gap: 9, marginTop: 8, marginBottom: 9 },
  side: { flex: 1 },
});
