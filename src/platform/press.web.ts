const drop = (event: Event) => {
  event.stopPropagation();
  event.preventDefault();
};

/** At the end of a drag the browser still reports a click on what lies under the mouse. It is no press. */
export function dropNextPress() {
  window.addEventListener('click', drop, { capture: true, once: true });
  setTimeout(() => window.removeEventListener('click', drop, { capture: true }));
}

/** The second tap of a double tap was meant for what the first one hit, not for what has come up in its place. */
export function dropStrayTaps() {
  let tapped: Element | null | undefined;
  const hear = (event: MouseEvent) => {
    const control = (event.target as Element).closest('[tabindex], a, button, input, select');
    if (event.detail > 1 && control !== tapped) drop(event);
    else tapped = control;
  };
  window.addEventListener('click', hear, { capture: true });
}
