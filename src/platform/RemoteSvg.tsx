import { lazy, Suspense } from 'react';
import type { SvgProps } from 'react-native-svg';

export type RemoteSvgProps = SvgProps & { uri: string };

// Its style sheet reader is large, and few pictures need it.
const SvgCssUri = lazy(async () => ({ default: (await import('react-native-svg/css')).SvgCssUri }));

/** A vector picture from the network, with the style sheets inside it applied. */
export function RemoteSvg(props: RemoteSvgProps) {
  return (
    <Suspense>
      <SvgCssUri {...props} />
    </Suspense>
  );
}
