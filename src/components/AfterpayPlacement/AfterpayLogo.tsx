/*
 * Draws the Afterpay name and mark in colours picked by plain strings. Theme names are looked up
 * in one table for pills and another for the lockup, and an unknown or absent name falls back to a
 * usual one. Heights, paddings and the font size are multiplied by the scale, so the parts grow
 * together.
 */
import { StyleSheet, View } from 'react-native';

import { images } from '@/assets/images';
import { Image } from '@/components/Image';
import { Text } from '@/components/Text';

import { AFTERPAY_CONSTANTS } from './constants';

const { BLACK, WHITE, MINT } = AFTERPAY_CONSTANTS.COLORS;

/** Ink and ground. */
const badgeColors: Record<string, [string, string]> = {
  'black-on-mint': [BLACK, MINT],
  'mint-on-black': [MINT, BLACK],
  'white-on-black': [WHITE, BLACK],
  'black-on-white': [BLACK, WHITE],
};
const lockupColors: Record<string, string> = { black: BLACK, white: WHITE, mint: MINT };

/**
 * Accepts a table's own keys only, so a name such as "toString" gets the usual entry and not
 * something inherited from Object. The usual name must itself be a key, because the result is
 * asserted to exist.
 */
const own = <Value,>(table: Record<string, Value>, name: string | undefined, usual: string) =>
  table[name && Object.hasOwn(table, name) ? name : usual]!;

export interface AfterpayLogoProps {
  logoType?: string;
  badgeTheme?: string;
  lockupTheme?: string;
  scale: number;
}

/** A coloured pill with mark and name; the compact one has the name alone, and the lockup no pill. */
export function AfterpayLogo({ logoType, badgeTheme, lockupTheme, scale }: AfterpayLogoProps) {
  const isLockup = logoType === 'lockup';
  // A lockup has one colour and no ground. Any other type, also a missing one, is drawn as a pill
  // and reads the badge theme.
  const [ink, ground] = isLockup
    ? [own(lockupColors, lockupTheme, 'black'), undefined]
    : own(badgeColors, badgeTheme, 'black-on-mint');
  const mark = { width: 22 * scale, height: 22 * scale, tintColor: ink };
  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel="Afterpay"
      style={[
        styles.logo,
        { height: 32 * scale, gap: 5 * scale },
        !isLockup && { backgroundColor: ground, paddingHorizontal: 14 * scale, borderRadius: 16 * scale },
      ]}
    >
      <Text
        type="P2_B"
        allowFontScaling={false}
        style={[styles.name, { color: ink, fontSize: 21 * scale, lineHeight: 28 * scale }]}
      >
        afterpay
      </Text>
      {logoType !== 'compact-badge' && <Image source={images.PAYMENT_LOGO.afterpayNoBg} style={mark} />}
    </View>
  );
}

const styles = StyleSheet.create({
  logo: { flexDirection: 'row', alignItems: 'center' },
  name: { letterSpacing: -0.5 },
});
