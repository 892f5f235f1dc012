import { StyleSheet, View } from 'react-native';

import { svgIcons } from '@/assets/svgIcons';
import { Image } from '@/components/Image';
import { RadioButton } from '@/components/RadioButton';
import { Text } from '@/components/Text';
import { borderRadius, Colors, spacing } from '@/components/tokens';
import type { Bag } from '@/data/records/shop';
import { strings } from '@/text/strings';

const texts = strings.PLENIVO_PLUS_UPSELL_BOX;

interface PlenivoPlusUpsellBoxProps {
  data: Bag['plenivoPlusUpsellData'];
  isAdding: boolean;
  onAdd: () => void;
}

export function PlenivoPlusUpsellBox({ data, isAdding, onAdd }: PlenivoPlusUpsellBoxProps) {
  const offer = strings.formatString(data?.cta ?? texts.cta, `$${data?.price ?? ''}`);
  return (
    <View style={styles.box}>
      <View style={styles.row}>
        <Image isLocalSvg source={svgIcons.ROUND_TRUCK_ICON} style={styles.truck} />
        <View style={styles.texts}>
          <Text type="P3_B_SLH" color={Colors.uiColor1}>
            {data?.title ?? texts.title}
          </Text>
          <Text type="P2" color={Colors.uiColor1} style={styles.subtitle}>
            {data?.subtitle ?? texts.subtitle}
          </Text>
        </View>
      </View>
      <View style={styles.divider} />
      <RadioButton circled active={isAdding} label={offer} onValueChange={onAdd}>
        <Text type="P1_B" color={Colors.uiColor1} style={styles.texts}>
          {offer}
        </Text>
      </RadioButton>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    padding: spacing.lg,
    paddingBottom: spacing['4xs'],
    borderRadius: borderRadius.md,
    backgroundColor: Colors.brandColor1,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.lg },
  truck: { width: 70, height: 70, tintColor: Colors.uiColor1 },
  texts: { flex: 1 },
  subtitle: { marginTop: spacing['4xs'], lineHeight: 17 },
  divider: { height: 1, marginTop: spacing.lg, opacity: 0.2, backgroundColor: Colors.uiColor1 },
});
