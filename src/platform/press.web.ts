/** At the end of a drag the browser still reports a click on what lies under the mouse. It is no press. */
export function dropNextPress() {
  const drop = (event: Event) => {
    event.stopPropagation();
    event.preventDefault();
  };
  window.addEventListener('click', drop, { capture: true, once: true });
  setTimeout(() => window.removeEventListener('click', drop, { capture: true }));
}
