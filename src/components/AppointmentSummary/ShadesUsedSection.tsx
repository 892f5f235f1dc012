/*
 * Lists the shades of a past visit as rows below a heading, and turns a press on a row into a
 * visit to that product's page. The section takes the navigation handler from its hook once and
 * passes it down, so that a row depends on nothing but its props. Rows are keyed by their place in
 * the list, so a shade that occurs twice causes no clash of keys.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { Image } from '@/components/Image';
import { Text } from '@/components/Text';
import { TouchableOpacity } from '@/components/TouchableOpacity';
import { testIds } from '@/components/testIds';
import { Colors, spacing } from '@/components/tokens';
import type { Shade } from '@/data/records/appointment';
import { useNavigateShop } from '@/navigation/useNavigateShop';
import { strings } from '@/text/strings';

import { summaryStyles } from './styles';

const id = testIds.PAST_APPOINTMENT_DETAILS_SCREEN.shadesUsedSection;

/** The colors of a past visit; each leads to its product. It brings no margins of its own. */
export function ShadesUsedSection({ shades }: { shades: Shade[] }) {
  const { handleGoToPDPScreen } = useNavigateShop();
  return (
    <View testID={id} accessibilityLabel={id} accessibilityHint={id}>
      <Text type="H3" role="heading" style={[summaryStyles.upperCase, styles.heading]}>
        {strings.APPOINTMENT_DETAILS_SCREEN.shadesUsedLabel}
      </Text>
      {shades.map((shade, index) => (
        <ShadeUsedItem key={index} shade={shade} handleGoToPDPScreen={handleGoToPDPScreen} />
      ))}
    </View>
  );
}

interface ShadeUsedItemProps {
  shade: Shade;
  /**
   * Gets the shade's code, never an empty one.
   */
  handleGoToPDPScreen: (code: string) => void;
}

/**
 * The memo compares both props by identity: a row skips a redraw only while its shade object and
 * the handler stay the same ones.
 */
export const ShadeUsedItem = memo(function ShadeUsedItem({ shade, handleGoToPDPScreen }: ShadeUsedItemProps) {
  // Without a code the row is still drawn but can't be pressed. Without an image the texts take
  // the full width.
  const { code, name, description, image } = shade;
  return (
    <TouchableOpacity
      role="button"
      disabled={!code}
      onPress={() => code && handleGoToPDPScreen(code)}
      style={styles.row}
    >
      {!!image && <Image source={{ uri: image }} resizeMode="contain" style={styles.picture} />}
      <View style={styles.texts}>
        <Text type="H3" style={summaryStyles.upperCase}>
          {name}
        </Text>
        <Text type="P2_SLH">{description}</Text>
      </View>
    </TouchableOpacity>
  );
});

/**
 * Shared by the heading and the rows, so that each, the last row included, ends in the same line.
 */
const rule = { borderBottomWidth: 1, borderBottomColor: Colors.uiColor5 };

const styles = StyleSheet.create({
  heading: { ...rule, paddingBottom: spacing.sm },
  row: { ...rule, flexDirection: 'row', alignItems: 'center', gap: spacing.lg, paddingVertical: spacing.sm },
  picture: { width: 90, height: 90 },
  texts: { flex: 1, gap: spacing['4xs'] },
});
