/*
 * Draws a chip with a pin, the salon's name in capitals and an arrow down. It holds no state and
 * opens no list itself: a tap calls `onTap`, which the dashboard uses to go to the locations
 * screen. Without a name it invites the customer to select a store.
 */
import { StyleSheet, View } from 'react-native';

import { svgIcons } from '@/assets/svgIcons';
import { DashboardHeaderButtonWrapper } from '@/components/Header';
import { Image } from '@/components/Image';
import { Text } from '@/components/Text';
import { TouchableOpacity } from '@/components/TouchableOpacity';
import { Colors, SCREEN_WIDTH, spacing } from '@/components/tokens';
import { strings } from '@/text/strings';

/** The chip with the customer's salon. */
export const DashboardLocationDropdown = ({ name, onTap }: { name?: string; onTap: () => void }) => (
  <TouchableOpacity role="button" onPress={onTap}>
    <DashboardHeaderButtonWrapper>
      <View style={styles.chip}>
        <Image isLocalSvg source={svgIcons.LOCATION_PIN} style={styles.pin} />
        <Text type="H3" numberOfLines={1} style={styles.name}>
          {(name ?? strings.DASHBOARD_WELCOME_HEADER.selectStore).toUpperCase()}
        </Text>
        <Image isLocalSvg source={svgIcons.ARROW_DOWN} style={styles.arrow} />
      </View>
    </DashboardHeaderButtonWrapper>
  </TouchableOpacity>
);

/**
 * A long name is cut to one line within `maxWidth`: on a screen 390 wide it gets 390 - 204 = 186.
 */
const styles = StyleSheet.create({
  chip: { flexDirection: 'row', alignItems: 'center', gap: spacing['3xs'], paddingHorizontal: spacing.sm },
  pin: { width: 15, height: 15, tintColor: Colors.ctaColor1 },
  // What the bar's margins, its two buttons and the chip's icons leave.
  name: { maxWidth: SCREEN_WIDTH - 204 },
  arrow: { width: 10, height: 10, tintColor: Colors.textColor1 },
});
