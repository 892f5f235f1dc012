import { StyleSheet } from 'react-native';

import { ArrowIcon } from '@/assets/icons';
import { AddressInfoCell } from '@/components/AddressInfoCell';
import { Image } from '@/components/Image';
import { RadioButton } from '@/components/RadioButton';
import { TouchableOpacity } from '@/components/TouchableOpacity';
import { Colors, spacing } from '@/components/tokens';
import type { CustomerAddress } from '@/data/records/address';

interface RowProps {
  address: CustomerAddress;
  onPress: () => void;
}

export const AddressRow = ({ address, onPress }: RowProps) => (
  <TouchableOpacity role="button" style={styles.row} onPress={onPress}>
    <AddressInfoCell address={address} isLast />
    <Image aria-hidden isLocalSvg source={ArrowIcon} style={styles.arrow} />
  </TouchableOpacity>
);

type ChoiceProps = RowProps & { isChosen: boolean; isLast: boolean };

export const AddressChoice = ({ address, isChosen, isLast, onPress }: ChoiceProps) => (
  <RadioButton
    circled
    active={isChosen}
    // Most of a customer's addresses bear the same name.
    label={`${address.first_name} ${address.last_name}, ${address.street_1}`}
    style={styles.choice}
    checkboxStyle={styles.radio}
    onValueChange={onPress}
  >
    <AddressInfoCell address={address} isLast={isLast} />
  </RadioButton>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.lg,
    paddingVertical: spacing.lg,
    borderBottomWidth: 1,
    borderColor: Colors.uiColor5,
  },
  arrow: { width: 20, height: 20, tintColor: Colors.textColor1 },
  choice: { paddingTop: spacing.lg, paddingBottom: 0 },
  radio: { marginRight: spacing.sm },
});
