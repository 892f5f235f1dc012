import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';

import { Chevron } from '@/components/Chevron';
import { TouchableOpacity } from '@/components/TouchableOpacity';
import { Colors, spacing } from '@/components/tokens';

type BannerProps = PropsWithChildren<{ backgroundColor: string; onTap: () => void }>;

/** A row in a membership's color that leads on. */
export const Banner = ({ backgroundColor, onTap, children }: BannerProps) => (
  <TouchableOpacity role="button" style={[styles.banner, { backgroundColor }]} onPress={onTap}>
    {children}
    <Chevron direction="right" size={16} color={Colors.uiColor1} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing['2xs'],
    minHeight: 72,
    marginHorizontal: spacing.lg,
    padding: spacing.lg,
    borderRadius: 8,
  },
});
