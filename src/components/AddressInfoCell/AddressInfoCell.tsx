/*
 * Draws a name above a single address line joined from the fields of one address. The values are
 * written as they come and the styles add the capitals, so the region sits in a nested text that
 * can be upper case while the rest is capitalised.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { testIds } from '@/components/testIds';
import { Colors } from '@/components/tokens';

type AddressInfoCellProps = {
  address: {
    first_name: string;
    last_name: string;
    street_1: string;
    street_2?: string | null;
    city: string;
    region: string;
    post_code: string;
  };
  /**
   * Leaves out the line and the padding below the cell, which otherwise divide it from the next
   * one.
   */
  isLast?: boolean;
};

/** One address of the customer's address book. */
export function AddressInfoCell({ address, isLast = false }: AddressInfoCellProps) {
  // An undefined, null or empty second street is dropped together with its space; "12 main street"
  // and "apt 4" give "12 main street apt 4".
  const streets = address.street_2 ? `${address.street_1} ${address.street_2}` : address.street_1;
  return (
    <View style={[styles.container, !isLast && styles.ruled]}>
      <Text testID={testIds.ADDRESS.name} accessible={false} style={styles.name}>
        {`${address.first_name} ${address.last_name}`}
      </Text>
      <Text type="P1_SLH" testID={testIds.ADDRESS.address} style={styles.address}>
        {`${streets}, ${address.city}, `}
        <Text type="P1_SLH" style={styles.region}>
          {address.region}
        </Text>
        {` ${address.post_code}`}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  container: { flex: 1, alignItems: 'flex-start', flexWrap: 'wrap' },
  ruled: { borderBottomWidth: 0.5, borderColor: Colors.uiColor5, paddingBottom: 16 },
  name: { marginBottom: 5, textTransform: 'none', flexWrap: 'wrap' },
  address: { textTransform: 'capitalize', flexWrap: 'wrap' },
  region: { textTransform: 'uppercase' },
});
