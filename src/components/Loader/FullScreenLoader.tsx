import { Modal } from 'react-native';

import { strings } from '@/text/strings';

import type { LoaderProps } from './Loader';
import { Loader } from './Loader';

/** Blocks the whole app for as long as it is mounted. */
export function FullScreenLoader(props: LoaderProps) {
  return (
    <Modal aria-label={strings.LOADER.loaderAccessibility}>
      <Loader fullScreen {...props} />
    </Modal>
  );
}
