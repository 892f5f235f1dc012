/*
 * Shows a box with a greeting, a button to the membership's perks and a large faint icon behind
 * them. It does not decide for itself whether the customer is a member: the caller renders it when
 * that holds, and also supplies where the button leads.
 */
import { StyleSheet, View } from 'react-native';

import { svgIcons } from '@/assets/svgIcons';
import { BoxView } from '@/components/BoxView';
import { Button } from '@/components/Button';
import { Image } from '@/components/Image';
import { Text } from '@/components/Text';
import { Colors, spacing } from '@/components/tokens';
import { useAnalytics } from '@/integrations/analytics';
import { strings } from '@/text/strings';

const texts = strings.PVPRO_PLUS_WELCOME_VIEW;

/** Greets a customer who became a member with her booking. */
export function PvProPlusWelcomeView({ onPerksTap }: { onPerksTap: () => void }) {
  const { trackEvent } = useAnalytics();
  return (
    <BoxView backgroundColor={Colors.uiColor12}>
      <View style={styles.watermark}>
        <Image isLocalSvg source={svgIcons.PRO_PLUS} style={styles.icon} />
      </View>
      <View style={styles.row}>
        <View style={styles.texts}>
          <Text type="H2_KAPRA">{texts.title}</Text>
          <Text type="P2">{texts.subtitle}</Text>
        </View>
        <Button
          title={texts.perksBtn}
          style={styles.button}
          onPress={() => {
            trackEvent({ eventName: 'PVPRO_PLUS_PURCHASED' });
            onPerksTap();
          }}
        />
      </View>
    </BoxView>
  );
}

/**
 * The watermark is absolute and takes no room in the layout; being first in the box, it is painted
 * beneath the row. The offsets of -30 push it past the top right corner.
 */
const styles = StyleSheet.create({
  watermark: { position: 'absolute', top: -30, right: -30, opacity: 0.1, transform: [{ rotate: '45deg' }] },
  icon: { width: 140, height: 140, tintColor: Colors.ctaColor1 },
  row: { flexDirection: 'row', gap: spacing['2xs'] },
  texts: { flex: 1 },
  button: { alignSelf: 'center', paddingHorizontal: spacing.sm },
});
