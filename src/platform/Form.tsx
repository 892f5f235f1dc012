import type { PropsWithChildren } from 'react';

/** Phones know which fields belong together by their content types. */
export const Form = ({ children }: PropsWithChildren) => children;
