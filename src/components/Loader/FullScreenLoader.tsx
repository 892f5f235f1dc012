import { Window } from '@/platform/window';
import { strings } from '@/text/strings';

import type { LoaderProps } from './Loader';
import { Loader } from './Loader';

/** Blocks the whole app for as long as it is mounted. */
export function FullScreenLoader(props: LoaderProps) {
  return (
    <Window aria-label={strings.LOADER.loaderAccessibility}>
      <Loader fullScreen {...props} />
    </Window>
  );
}
