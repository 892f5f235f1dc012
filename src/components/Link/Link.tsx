/*
 * Renders text whose press opens an address through openUrl; linkTo supplies the role, address and
 * handler.
 */
import type { StyleProp, TextStyle } from 'react-native';
import { StyleSheet } from 'react-native';

import { Text } from '@/components/Text';
import type { TextVariant } from '@/components/tokens';
import { Colors } from '@/components/tokens';
import { openUrl } from '@/platform/openUrl';

import { linkTo } from './linkTo';

type LinkProps = { url: string; text: string; type?: TextVariant; style?: StyleProp<TextStyle> };

/** Opens a web address outside the app; can stand within a sentence. */
export const Link = ({ url, text, type = 'P2', style }: LinkProps) => (
  <Text type={type} style={[styles.link, style]} {...linkTo(url, () => openUrl(url))}>
    {text}
  </Text>
);

/**
 * Line height equals the minimum height, which centers a single line in 44 points; the caller's
 * style follows and can override both.
 */
const styles = StyleSheet.create({
  link: { color: Colors.ctaColor1, minHeight: 44, lineHeight: 44 },
});
