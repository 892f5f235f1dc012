import { StyleSheet, View } from 'react-native';

import { images } from '@/assets/images';
import { Card } from '@/components/Card';
import type { ImageSource } from '@/components/Image';
import { Image } from '@/components/Image';
import { Separator } from '@/components/Separator';
import { Text } from '@/components/Text';
import { Colors, spacing } from '@/components/tokens';
import { strings } from '@/text/strings';

const { PERKS } = strings.PLENIVO_PRO_PLUS_SUBSCRIPTION;
const icons = images.PRO_PLUS_ICONS;

const FURTHER_PERKS = [
  { icon: icons.GLOSS, ...PERKS.GLOSS_SERVICE },
  { icon: icons.COMB, ...PERKS.USE_EVERYWHERE },
  { icon: icons.GIFT, ...PERKS.GIFTS },
  { icon: icons.SALON_CHAIR, ...PERKS.SERVICES_DISCOUNT },
  { icon: icons.BOOST, ...PERKS.PRODUCTS_DISCOUNT },
  { icon: icons.ANYTIME, ...PERKS.CANCELATION },
];

/** What Pro+ is for, and what comes on top. */
export const OfferPerks = () => (
  <>
    <Card noShadow style={styles.box}>
      <Perk icon={icons.HIGHLIGHTS} {...PERKS.ROOTS_SERVICE} />
    </Card>
    <Separator text={strings.COMMON.plus} containerStyle={styles.separator} />
    <Card noShadow style={styles.box}>
      {FURTHER_PERKS.map((perk) => (
        <Perk key={perk.title} {...perk} />
      ))}
    </Card>
  </>
);

function Perk({ icon, title, description = '' }: { icon: ImageSource; title: string; description?: string }) {
  const label = strings.formatString(strings.SUBSCRIPTION.perkAccLabel, title, description);
  return (
    <View accessible accessibilityLabel={label} accessibilityHint={label} style={styles.perk}>
      <Image source={icon} resizeMode="contain" tintColor={Colors.ctaColor1} style={styles.icon} />
      <View style={styles.texts}>
        <Text type="H2">{title}</Text>
        {description !== '' && (
          <Text type="P2" color={Colors.textColor4}>
            {description}
          </Text>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', gap: spacing.md, padding: spacing.lg },
  separator: { flex: 0 },
  // Of one width, so that the icons stand in a column.
  perk: { flexDirection: 'row', alignItems: 'center', gap: spacing.lg, width: 250 },
  icon: { width: 32, height: 32 },
  texts: { flex: 1, gap: spacing['5xs'] },
});
