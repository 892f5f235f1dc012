/*
 * Draws one variant as a button: a round swatch inside a ring, with its name below. The selector
 * decides whether it is selected and whether stock matters, and this component only turns that
 * into looks and accessibility state. An unavailable variant is disabled, and a notice lies over
 * its swatch.
 */
import { StyleSheet, View } from 'react-native';

import { Image } from '@/components/Image';
import { Text } from '@/components/Text';
import { TouchableOpacity } from '@/components/TouchableOpacity';
import { Colors, commonStyles } from '@/components/tokens';
import { chosen } from '@/platform/chosen';
import { isOutOfStock } from '@/text/productTexts';
import { strings } from '@/text/strings';

import type { VariantItem } from './VariantSelector';

/**
 * The outer diameter, ring included. The swatch gets what is left: 65 - 2 * 3 - 4 = 55, where the
 * 4 is the ring's padding of 2 on both sides.
 */
const SIZE = 65;
const RING = 3;

interface VariantProps {
  item: VariantItem;
  isSelected: boolean;
  isInGrid: boolean;
  indicateOutOfStock: boolean;
  onPress: () => void;
  testID: string;
}

export function Variant({ item, isSelected, isInGrid, indicateOutOfStock, onPress, testID }: VariantProps) {
  // The default replaces only a missing `text`; null passes through, which is why the labels below
  // fall back once more.
  const { text = '', image, CustomImage } = item;
  // Unless the selector asks for it, an item without stock remains an ordinary choice that can be
  // pressed.
  const isUnavailable = indicateOutOfStock && isOutOfStock(item);
  return (
    <View style={[styles.variant, isInGrid && styles.third]}>
      <TouchableOpacity
        role="button"
        accessibilityLabel={text ?? ''}
        accessibilityHint={text ?? ''}
        {...chosen(isSelected)}
        disabled={isUnavailable}
        testID={testID}
        style={[styles.variant, isUnavailable && commonStyles.outOfStockView]}
        onPress={onPress}
      >
        <View style={[styles.ring, isSelected && styles.selectedRing]}>
          {CustomImage ?? <Image source={{ uri: image ?? undefined }} style={styles.swatch} />}
        </View>
        <Text
          type={isSelected ? 'P2_B' : 'P2'}
          color={isSelected ? Colors.brandColor3 : undefined}
          numberOfLines={2}
          textAlign="center"
          style={isInGrid ? styles.gridText : styles.lineText}
        >
          {text}
        </Text>
      </TouchableOpacity>
      {isUnavailable && (
        <Text type="P2_B" textAlign="center" style={styles.outOfStock}>
          {strings.COMMON.outOfStock}
        </Text>
      )}
    </View>
  );
}

/**
 * The ring is there even when transparent, so selecting a swatch doesn't shift its neighbors. The
 * notice starts at 65 / 2 - 14 = 18.5, which centers two lines of 14 on the swatch's middle at
 * 32.5.
 */
const styles = StyleSheet.create({
  variant: { alignItems: 'center', gap: 6 },
  third: { width: '33.3%' },
  ring: { padding: 2, borderRadius: SIZE / 2, borderWidth: RING, borderColor: 'transparent' },
  selectedRing: { borderColor: Colors.brandColor3 },
  swatch: {
    width: SIZE - 2 * RING - 4,
    height: SIZE - 2 * RING - 4,
    borderRadius: SIZE / 2,
    backgroundColor: Colors.uiColor5,
  },
  lineText: { width: 60 },
  gridText: { width: 80 },
  // In two lines, inside the swatch.
  outOfStock: { position: 'absolute', top: SIZE / 2 - 14, width: 48, lineHeight: 14 },
});
