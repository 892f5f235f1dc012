import { StyleSheet, View } from 'react-native';

import { DoorDashIcon } from '@/assets/icons';
import { Image } from '@/components/Image';
import { Text } from '@/components/Text';
import { Colors, spacing } from '@/components/tokens';
import { strings } from '@/text/strings';

const texts = strings.ORDER_PRODUCT;

export const DoorDashLogo = () => (
  <View accessible role="img" aria-label={texts.doorDash}>
    <Image isLocalSvg source={DoorDashIcon} style={styles.logo} />
  </View>
);

/** Whether a product can come the same day. */
export const DoorDashEligibility = ({ isEligible }: { isEligible: boolean }) => (
  <View style={styles.line}>
    {isEligible && <DoorDashLogo />}
    <Text type="P2" color={isEligible ? Colors.feedbackColor1 : Colors.textColor3}>
      {isEligible ? texts.doorDashEligible : texts.doorDashNotEligible}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: spacing['4xs'] },
  logo: { width: 100, height: 12, tintColor: Colors.feedbackColor1 },
});
