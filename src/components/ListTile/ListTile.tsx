/*
 * Draws a pressable row with a picture, a title, an optional subtitle and a chevron. The type of
 * the leading value picks its treatment: a string is drawn as SVG markup in a fixed size and tint,
 * anything else is rendered as given. Plain text therefore can't be passed there as a bare string.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Chevron } from '@/components/Chevron';
import { Image } from '@/components/Image';
import { Text } from '@/components/Text';
import { TouchableOpacity } from '@/components/TouchableOpacity';
import { Colors, spacing } from '@/components/tokens';

interface ListTileProps {
  /** The markup of an icon, or a picture of the caller's. */
  leading: string | ReactNode;
  /**
   * Kept to one line; a longer title is cut off.
   */
  title: string;
  /**
   * An empty string counts as no subtitle.
   */
  subtitle?: string;
  /** In bold capitals of the brand's color. */
  isEmphasized?: boolean;
  /**
   * The divider is a tile's top border, so hiding it suits the first row of a card.
   */
  hideTopDivider?: boolean;
  onTap: () => void;
  testID?: string;
}

/** A row of a card that leads on. */
export function ListTile({
  leading,
  title,
  subtitle,
  isEmphasized = false,
  hideTopDivider = false,
  onTap,
  testID,
}: ListTileProps) {
  return (
    <TouchableOpacity
      role="button"
      testID={testID}
      style={[styles.tile, !hideTopDivider && styles.divided]}
      onPress={onTap}
    >
      {typeof leading === 'string' ? <Image isLocalSvg source={leading} style={styles.icon} /> : leading}
      <View style={styles.texts}>
        <Text type="P3_B_SLH" numberOfLines={1} style={isEmphasized && styles.emphasized}>
          {title}
        </Text>
        {!!subtitle && (
          <Text type="P2" color={Colors.textColor4} numberOfLines={2}>
            {subtitle}
          </Text>
        )}
      </View>
      <Chevron direction="right" size={20} />
    </TouchableOpacity>
  );
}

/**
 * The texts take all width left between picture and chevron, which keeps the chevron at the right
 * edge whatever the title's length.
 */
const styles = StyleSheet.create({
  tile: { flexDirection: 'row', alignItems: 'center', gap: spacing.md, paddingVertical: spacing.lg },
  divided: { borderTopWidth: 1, borderColor: Colors.uiColor4 },
  icon: { width: 32, height: 32, tintColor: Colors.ctaColor1 },
  texts: { flex: 1, gap: spacing['5xs'] },
  emphasized: { color: Colors.brandColor1, textTransform: 'uppercase' },
});
