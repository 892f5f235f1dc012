import { StyleSheet, View } from 'react-native';

import { svgIcons } from '@/assets/svgIcons';
import { Image } from '@/components/Image';
import { Text } from '@/components/Text';
import { Colors, spacing } from '@/components/tokens';
import { strings } from '@/text/strings';

const texts = strings.UPGRADE_BOX;

/** What a Pro member will pay once she has PRO+. */
export const UpgradeBox = ({ newPrice }: { newPrice: number }) => (
  <View style={styles.box}>
    <View style={styles.row}>
      <Image isLocalSvg source={svgIcons.PRO_PLUS} style={styles.icon} />
      <Text type="H3" color={Colors.ctaColor1}>
        {texts.title}
      </Text>
    </View>
    <Text type="P3_SLH">{strings.formatString(texts.message, newPrice)}</Text>
  </View>
);

const styles = StyleSheet.create({
  box: { padding: spacing.lg, gap: spacing['2xs'], borderRadius: 4, backgroundColor: Colors.uiColor12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing['2xs'] },
  icon: { width: 20, height: 20, tintColor: Colors.ctaColor1 },
});
