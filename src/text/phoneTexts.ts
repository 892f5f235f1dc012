/** Writes the brackets and blanks of a phone number while it is typed: "(555) 123 4567". */
export function phoneFormatter(text?: string | null) {
  const typed = (text ?? '').replace(/[\s()]/g, '').slice(0, 10);
  if (!typed) return '';
  const [area, exchange, line] = [typed.slice(0, 3), typed.slice(3, 6), typed.slice(6)];
  return `(${area}${exchange && `) ${exchange}`}${line && ` ${line}`}`;
}

/** A stored or pasted number as a field holds it: without its country, "+1" or the 1 of eleven digits. */
export function nationalPhone(text?: string | null) {
  const digits = (text ?? '').replace(/^\s*\+1/, '').replace(/\D/g, '');
  return phoneFormatter(digits.replace(/^1(?=\d{10}$)/, ''));
}

/** A stored number as it is shown: "+1 (555) 123-4567". Nothing for what is no American number. */
export function formatPhoneNumber(text?: string | null) {
  const parts = /^(1?)(\d{3})(\d{3})(\d{4})$/.exec((text ?? '').replace(/\D/g, ''));
  if (!parts) return '';
  const [, country, area, exchange, line] = parts;
  return `${country && '+1 '}(${area}) ${exchange}-${line}`;
}
