import { lazy, Suspense } from 'react';
import type { ImageResizeMode } from 'react-native';
import type { SvgProps } from 'react-native-svg';

export type RemoteSvgProps = SvgProps & { uri: string; resizeMode?: ImageResizeMode };

// Its style sheet reader is large, and few pictures need it.
const SvgCssUri = lazy(async () => ({ default: (await import('react-native-svg/css')).SvgCssUri }));

/** A vector picture from the network, with the style sheets inside it applied. */
export function RemoteSvg({ resizeMode, ...rest }: RemoteSvgProps) {
  return (
    <Suspense>
      <SvgCssUri preserveAspectRatio={`xMidYMid ${resizeMode === 'cover' ? 'slice' : 'meet'}`} {...rest} />
    </Suspense>
  );
}
