const ask = (event: Event) => event.preventDefault();
let askers = 0;

/** The browser asks before it reloads or closes the page, until the returned function is called. */
export function askBeforeReload() {
  if (++askers === 1) window.addEventListener('beforeunload', ask);
  return () => {
    if (--askers === 0) window.removeEventListener('beforeunload', ask);
  };
}
