/*
 * Draws the floating button that leads to the referral screen. It takes no props and does not look
 * at the session itself; the dashboard's content view draws it for signed-in customers only.
 */
import { StyleSheet } from 'react-native';

import { svgIcons } from '@/assets/svgIcons';
import { FloatingActionButton } from '@/components/FloatingActionButton';
import { Image } from '@/components/Image';
import { Text } from '@/components/Text';
import { Colors, spacing } from '@/components/tokens';
import { useAnalytics } from '@/integrations/analytics';
import { go } from '@/navigation/go';
import { REFERRAL_SCREEN } from '@/navigation/routes';
import { strings } from '@/text/strings';

export function ReferAFriendButton() {
  const { trackEvent } = useAnalytics();
  return (
    <FloatingActionButton
      backgroundColor={Colors.ctaColor1}
      onTap={() => {
        // Reported before the move to the other screen, and not awaited, so the tap goes on
        // without an answer.
        trackEvent({ eventName: 'REFER_A_FRIEND_DASHBOARD' });
        go(REFERRAL_SCREEN);
      }}
    >
      <Image isLocalSvg aria-hidden source={svgIcons.GIFT_OUTLINED_ICON} style={styles.icon} />
      <Text type="P2_B" color={Colors.uiColor1}>
        {strings.REFER_A_FRIEND_BUTTON.text}
      </Text>
    </FloatingActionButton>
  );
}

const styles = StyleSheet.create({
  icon: { width: 24, height: 24, marginBottom: spacing['4xs'], tintColor: Colors.uiColor1 },
});
