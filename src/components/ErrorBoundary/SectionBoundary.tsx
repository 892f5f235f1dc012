import type { PropsWithChildren } from 'react';

import { ErrorBoundary } from './ErrorBoundary';

const nothing = () => null;

/** Around a part that its page can do without: what it throws takes it alone off the page. */
export const SectionBoundary = ({ children }: PropsWithChildren) => (
  <ErrorBoundary fallback={nothing}>{children}</ErrorBoundary>
);
