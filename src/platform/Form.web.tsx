import type { FormEvent, PropsWithChildren } from 'react';

const stayOnPage = (event: FormEvent) => event.preventDefault();

/** Password managers look for a form. Its fields and buttons submit by themselves, so it has nothing to send. */
export const Form = ({ children }: PropsWithChildren) => (
  <form noValidate onSubmit={stayOnPage} style={{ display: 'contents' }}>
    {children}
  </form>
);
