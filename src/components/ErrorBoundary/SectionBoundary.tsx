import type { PropsWithChildren } from 'react';

import { ErrorBoundary } from './ErrorBoundary';

const nothing = () => null;

/** Around a part that its page can do without: what it throws takes it alone off the page, until it has other content. */
export const SectionBoundary = ({
  content,
  children,
}: PropsWithChildren<{ content: readonly unknown[] }>) => (
  <ErrorBoundary fallback={nothing} content={content}>
    {children}
  </ErrorBoundary>
);
