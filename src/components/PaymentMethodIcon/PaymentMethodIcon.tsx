import { memo } from 'react';
import { StyleSheet } from 'react-native';

import { images } from '@/assets/images';
import type { ImageProps } from '@/components/Image';
import { Image } from '@/components/Image';
import { spacing } from '@/components/tokens';

const logos = new Map(Object.entries(images.PAYMENT_LOGO));

/** The logo of a card's brand or of a payment gateway; a plain card for those that have none. */
export const PaymentMethodIcon = memo(function PaymentMethodIcon({
  type,
  style,
}: {
  type: string | null | undefined;
  style?: ImageProps['style'];
}) {
  const logo = logos.get(type?.toLowerCase().replace(/\s/g, '') ?? '') ?? images.PAYMENT_LOGO.card;
  return <Image source={logo} resizeMode="contain" style={[styles.logo, style]} />;
});

const styles = StyleSheet.create({ logo: { width: 46, height: 46, marginRight: spacing['2xs'] } });
