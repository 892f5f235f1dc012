import { StyleSheet, View } from 'react-native';

import { images } from '@/assets/images';
import { Image } from '@/components/Image';
import type { VariantItem } from '@/components/VariantSelector';
import { Colors, containerStyles } from '@/components/tokens';
import { strings } from '@/text/strings';

const { recommendations: labels, moreColors } = strings.PDP_SCREEN;

interface Picture {
  url: string;
}
/** What the selector needs to know of a product. */
export interface Shade {
  id: number;
  code: string;
  imagery?: { squareSwatch?: Picture; pdpSelector?: Picture };
}

/** Shades or variants by the reason for each. */
export type Recommendations = Record<string, Shade | null | undefined>;

export interface SelectorItem extends VariantItem {
  /** The reason for the recommendation, or a variant's place in its list. */
  key?: string | number;
  code?: string;
  /** What the link in the explanation of the shade does. */
  handleWhyCta?: () => void;
}

/** Stands for all the other shades; no product has this id. */
export const MORE_COLORS = -1;
const COLOR_KIT_ORDER = ['customerMatch', 'bestMatch', 'mostPopular', 'coloristMatch', 'translatorMatch'];

const labelOf = (key: string) => {
  const label = Object.hasOwn(labels, key) && labels[key as keyof typeof labels];
  return typeof label === 'string' ? label : key;
};

const itemOf = (key: string, { id, code, imagery }: Shade): SelectorItem => ({
  id,
  key,
  code,
  text: labelOf(key),
  image: imagery?.squareSwatch?.url ?? imagery?.pdpSelector?.url,
});

/** The recommendations as entries of the selector. Color kits have an order, and a way to all other shades. */
export function useItems(
  recommendations: Recommendations,
  selected: { id: number } | undefined,
  originalProduct: Shade,
  onPress: (item: SelectorItem) => void,
  isColorKit: boolean,
) {
  const found = Object.entries(recommendations).flatMap(([key, shade]) => (shade ? itemOf(key, shade) : []));
  const items = isColorKit ? colorKitItems(found, originalProduct, onPress) : found;
  return { items, selectedItem: items.find(({ id }) => id === selected?.id) };
}

function colorKitItems(
  found: SelectorItem[],
  originalProduct: Shade,
  onPress: (item: SelectorItem) => void,
): SelectorItem[] {
  const moreColorsItem = { id: MORE_COLORS, text: moreColors, CustomImage: <PlusSign /> };
  const bestMatch = found.find(({ key }) => key === 'bestMatch');
  const links: Record<string, (() => void) | undefined> = {
    bestMatch: () => onPress(moreColorsItem),
    translatorMatch: bestMatch && (() => onPress(bestMatch)),
  };
  const matches = COLOR_KIT_ORDER.flatMap((reason) => found.find(({ key }) => key === reason) ?? []);
  const isAmongThem = matches.some(({ id }) => id === originalProduct.id);
  return [
    ...(isAmongThem ? [] : [itemOf('currentSelection', originalProduct)]),
    ...matches.map((item) => ({ ...item, handleWhyCta: links[item.key!] })),
    moreColorsItem,
  ];
}

const PlusSign = () => (
  <View style={styles.disc}>
    <Image source={images.WHITE_CLOSE_ICON} style={styles.sign} />
  </View>
);

const styles = StyleSheet.create({
  disc: {
    ...containerStyles.centerContainer,
    width: 55,
    height: 55,
    borderRadius: 28,
    backgroundColor: Colors.brandColor3,
  },
  sign: { width: 24, height: 24, transform: [{ rotate: '45deg' }] },
});
