import type { PropsWithChildren } from 'react';

export type FormProps = PropsWithChildren<{
  /** What Enter does in a field that has no use for it. Phones have no such key. */
  onSubmit?: () => void;
}>;

/** Phones know which fields belong together by their content types. */
export const Form = ({ children }: FormProps) => children;
