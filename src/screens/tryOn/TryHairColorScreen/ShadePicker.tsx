import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Dropdown } from '@/components/Dropdown';
import { Image } from '@/components/Image';
import { Text } from '@/components/Text';
import { TextButton } from '@/components/TextButton';
import { TouchableOpacity } from '@/components/TouchableOpacity';
import { Colors, responsiveValue, spacing } from '@/components/tokens';
import type { TryHairColorProduct, TryHairColorTag } from '@/data/records/tryOn';
import { strings } from '@/text/strings';

interface ShadePickerProps {
  products?: TryHairColorProduct[];
  colorTags?: TryHairColorTag[];
  selected: TryHairColorProduct | undefined;
  onSelect: (shade: TryHairColorProduct) => void;
  onSeeAll: () => void;
}

const texts = strings.TRY_HAIR_COLOR_SCREEN;

/** The shades in a strip, narrowed to one family where they come in families. */
export function ShadePicker({
  products = [],
  colorTags = [],
  selected,
  onSelect,
  onSeeAll,
}: ShadePickerProps) {
  const [tagId, setTagId] = useState<string | null>(null);
  const tag = colorTags.find(({ id }) => id === tagId) ?? colorTags[0];

  return (
    <View style={styles.picker}>
      <View style={styles.heading}>
        <Text type="H2_B" role="heading" numberOfLines={1} style={styles.title}>
          {texts.selectColorTitle}
        </Text>
        <TextButton noUnderline text={texts.moreColorsButton} onTap={onSeeAll} />
      </View>
      {tag && (
        <View style={styles.families}>
          <Dropdown
            disableError
            accessibilityLabel={texts.colorFamily}
            items={colorTags.map(({ id, name }) => ({ key: id, value: id, label: name }))}
            value={tag.id}
            onChange={setTagId}
          />
        </View>
      )}
      <ScrollView
        key={tag?.id}
        horizontal
        showsHorizontalScrollIndicator={false}
        role="radiogroup"
        aria-label={texts.shades}
        style={styles.strip}
        contentContainerStyle={styles.shades}
      >
        {(tag?.products ?? products).map((shade) => (
          <Shade
            key={shade.code}
            shade={shade}
            isSelected={shade.code === selected?.code}
            onPress={() => onSelect(shade)}
          />
        ))}
      </ScrollView>
    </View>
  );
}

interface ShadeProps {
  shade: TryHairColorProduct;
  isSelected: boolean;
  onPress: () => void;
}

const Shade = ({ shade, isSelected, onPress }: ShadeProps) => (
  <TouchableOpacity role="radio" aria-checked={isSelected} style={styles.shade} onPress={onPress}>
    <View style={styles.thumbnail}>
      <Image source={{ uri: shade.thumbImageUrl }} style={styles.picture} />
      {isSelected && <View style={styles.ring} />}
    </View>
    <Text type="P2_SLH_B" textAlign="center" numberOfLines={3}>
      {shade.name}
    </Text>
  </TouchableOpacity>
);

const SIZE = 64;

const styles = StyleSheet.create({
  picker: { paddingTop: spacing['2xl'], gap: spacing.lg },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing['2xs'],
    paddingHorizontal: spacing.lg,
  },
  title: { flexShrink: 1, fontSize: responsiveValue({ sm: 20, md: 24, lg: 24 }) },
  families: { paddingHorizontal: spacing.lg },
  strip: { flexGrow: 0, minHeight: 112 },
  shades: { gap: spacing.lg, paddingHorizontal: spacing.lg },
  shade: { width: SIZE, alignItems: 'center', gap: spacing['4xs'] },
  thumbnail: { borderRadius: SIZE / 2, overflow: 'hidden', backgroundColor: Colors.uiColor5 },
  picture: { width: SIZE, height: SIZE },
  ring: {
    ...StyleSheet.absoluteFill,
    borderRadius: SIZE / 2,
    borderWidth: 4,
    borderColor: Colors.ctaColor1,
    // Sets the ring off from a dark shade.
    boxShadow: `inset 0 0 0 2px ${Colors.uiColor1}`,
  },
});
