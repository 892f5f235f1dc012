/*
 * Lays out the app's icons and images as wrapping rows of named tiles. A registry is first
 * flattened into pairs of name and picture, and each pair then becomes a tile with a readable form
 * of its name beneath.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import * as icons from '@/assets/icons';
import { images } from '@/assets/images';
import { svgIcons } from '@/assets/svgIcons';
import type { ImageSource } from '@/components/Image';
import { Image } from '@/components/Image';
import { Text } from '@/components/Text';
import { Colors, spacing } from '@/components/tokens';

/**
 * A name leads to a picture or to a nested group. An object without a uri key is taken for a
 * group, so a picture given as an object needs that key to be shown.
 */
type Registry = { readonly [name: string]: ImageSource | Registry };

/** The pictures of a registry and of the groups in it, each with its name. */
const picturesOf = (registry: Registry): [string, ImageSource][] =>
  Object.entries(registry).flatMap(([name, entry]) =>
    typeof entry === 'object' && !('uri' in entry)
      ? picturesOf(entry as Registry).map(([inner, picture]): [string, ImageSource] => [
          `${name} ${inner}`,
          picture,
        ])
      : [[name, entry as ImageSource] as [string, ImageSource]],
  );

/**
 * An underscore, or the place where a small letter meets a capital, becomes a space:
 * "PRO_PLUS_ICONS MAP" reads "pro plus icons map".
 */
const Tile = ({ name, children }: PropsWithChildren<{ name: string }>) => (
  <View style={styles.tile}>
    {children}
    <Text type="P2" textAlign="center" numberOfLines={2}>
      {name.replace(/_|(?<=[a-z])(?=[A-Z])/g, ' ').toLowerCase()}
    </Text>
  </View>
);

/**
 * Where both registries use the same name, the entry from icons wins, as it is spread last.
 */
export const Icons = () => (
  <View style={styles.tiles}>
    {picturesOf({ ...svgIcons, ...icons }).map(([name, markup]) => (
      <Tile key={name} name={name}>
        <Image isLocalSvg source={markup} style={styles.icon} testID="kit-picture" />
      </Tile>
    ))}
  </View>
);

export const Pictures = () => (
  <View style={styles.tiles}>
    {picturesOf(images as Registry).map(([name, picture]) => (
      <Tile key={name} name={name}>
        <Image source={picture} style={styles.picture} resizeMode="contain" testID="kit-picture" />
      </Tile>
    ))}
  </View>
);

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing['2xs'] },
  tile: {
    flexBasis: 76,
    flexGrow: 1,
    alignItems: 'center',
    gap: spacing['2xs'],
    padding: spacing['4xs'],
    backgroundColor: Colors.uiColor10,
  },
  icon: { width: 32, height: 32, tintColor: Colors.ctaColor1 },
  picture: { width: 64, height: 64 },
});
