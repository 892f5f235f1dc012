import type {
  ColorValue,
  ImageProps as NativeImageProps,
  ImageSourcePropType,
  ImageStyle,
  StyleProp,
} from 'react-native';
import { Image as NativeImage, StyleSheet } from 'react-native';
import type { SvgProps } from 'react-native-svg';
import { SvgXml } from 'react-native-svg';

import { RemoteSvg } from '@/platform/RemoteSvg';

/** A packaged or remote picture, or with `isLocalSvg` the markup of an icon. */
export type ImageSource = ImageSourcePropType | string;

export type ImageProps = Omit<NativeImageProps, 'source' | 'style'> & {
  source: ImageSource;
  isLocalSvg?: boolean;
  /** An icon takes its tint colour, or else its text colour. */
  style?: StyleProp<ImageStyle & { color?: ColorValue }>;
};

export function Image({ source, isLocalSvg = false, style, defaultSource, ...rest }: ImageProps) {
  const remoteSvg = isLocalSvg ? undefined : svgAddress(source);
  if (!isLocalSvg && !remoteSvg)
    return (
      <NativeImage
        {...rest}
        defaultSource={defaultSource}
        source={source as ImageSourcePropType}
        style={style}
      />
    );

  const { width, height, tintColor, color, ...look } = StyleSheet.flatten(style) ?? {};
  const drawing = {
    ...rest,
    width,
    height,
    style: { ...look, color: tintColor ?? color },
  } as SvgProps;
  if (remoteSvg) return <RemoteSvg {...drawing} uri={remoteSvg} />;
  // A screen reader would announce each icon without a name as "image".
  const isNamed = Boolean(rest.accessibilityLabel ?? rest['aria-label']);
  return <SvgXml aria-hidden={!isNamed} {...drawing} xml={source as string} />;
}

function svgAddress(source: ImageSource) {
  const uri = typeof source === 'object' && 'uri' in source ? source.uri : undefined;
  return uri?.split('?')[0]?.endsWith('svg') ? uri : undefined;
}
