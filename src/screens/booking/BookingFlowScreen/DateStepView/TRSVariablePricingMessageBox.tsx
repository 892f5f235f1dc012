/*
 * Shows a promotion message beside a diamond icon in a round frame. A fixed introduction and the
 * salon's own message run on as one text, the second part in the accent color.
 */
import { StyleSheet, View } from 'react-native';

import { svgIcons } from '@/assets/svgIcons';
import { BoxView } from '@/components/BoxView';
import { Image } from '@/components/Image';
import { Text } from '@/components/Text';
import { Colors, containerStyles, spacing } from '@/components/tokens';
import { strings } from '@/text/strings';

import { bookingStyles, SELECTED_BACKGROUND } from '../../bookingStyles';

/**
 * Width and height are derived from this, which keeps the frame a circle: 20 gives a box of 40 by
 * 40 with corners of 20.
 */
const ICON_WRAPPER_RADIUS = 20;

export const TRSVariablePricingMessageBox = ({
  variablePricingMessage,
}: {
  /**
   * Follows the introduction directly. JSX drops the line break between the two, so a space has to
   * come from one of the texts.
   */
  variablePricingMessage: string;
}) => (
  <BoxView noPadding>
    <View style={styles.row}>
      <View style={styles.circle}>
        <Image isLocalSvg source={svgIcons.DIAMONDS_FILL} style={styles.icon} />
      </View>
      <Text type="P3_SLH" style={bookingStyles.fill}>
        {strings.TRS_VARIABLE_PRICING_MESSAGE_BOX.message}
        <Text type="P3_B_SLH" color={Colors.ctaColor1}>
          {variablePricingMessage}
        </Text>
      </Text>
    </View>
  </BoxView>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm, padding: spacing.sm },
  circle: {
    ...containerStyles.centerContainer,
    width: 2 * ICON_WRAPPER_RADIUS,
    height: 2 * ICON_WRAPPER_RADIUS,
    borderRadius: ICON_WRAPPER_RADIUS,
    backgroundColor: SELECTED_BACKGROUND,
  },
  icon: { width: 22, height: 22, tintColor: Colors.ctaColor1 },
});
