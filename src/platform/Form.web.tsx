import type { FormProps } from './Form';

/** Password managers look for a form. */
export const Form = ({ onSubmit, children }: FormProps) => (
  <form
    noValidate
    onSubmit={(event) => {
      event.preventDefault();
      onSubmit?.();
    }}
    style={{ display: 'contents' }}
  >
    {children}
    {/* Without one, Enter sends nothing. */}
    <button type="submit" hidden />
  </form>
);
