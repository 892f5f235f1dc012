import type { ReactElement } from 'react';

/** Of its own, above the app. */
export { Modal as Window } from 'react-native';

/** For a window that is shown while it is drawn: taken out of this, it stays until an iPhone has closed it. */
export const UntilClosed = ({ children }: { children?: ReactElement }) => children;

/** For a vendor's window. */
export const untilWindowsClosed = () => Promise.resolve();
