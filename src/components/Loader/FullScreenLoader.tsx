import { Modal } from 'react-native';

import type { LoaderProps } from './Loader';
import { Loader } from './Loader';

/** Blocks the whole app for as long as it is mounted. */
export function FullScreenLoader(props: LoaderProps) {
  return (
    <Modal>
      <Loader fullScreen {...props} />
    </Modal>
  );
}
