import { StyleSheet } from 'react-native';

import { Image } from '@/components/Image';
import { TouchableOpacity } from '@/components/TouchableOpacity';
import { borderRadius, Colors } from '@/components/tokens';

type RoundIconButtonProps = {
  icon: string;
  accessibilityLabel: string;
  disabled?: boolean;
  onPress: () => void;
};

/** A small round key, as for a step up or down. */
export const RoundIconButton = ({ icon, disabled = false, ...rest }: RoundIconButtonProps) => (
  <TouchableOpacity
    role="button"
    activeOpacity={0.2}
    hitSlop={5}
    disabled={disabled}
    style={styles.container}
    {...rest}
  >
    <Image isLocalSvg source={icon} style={[styles.iconStyle, disabled && styles.disabledIconStyle]} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  container: {
    width: 35,
    height: 35,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: borderRadius['4xl'],
    backgroundColor: Colors.uiColor3,
    borderWidth: 1,
    borderColor: Colors.uiColor5,
  },
  iconStyle: { width: 8, height: 8, tintColor: Colors.textColor1 },
  disabledIconStyle: { tintColor: Colors.uiColor6 },
});
