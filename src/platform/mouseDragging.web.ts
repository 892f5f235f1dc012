import { dropNextPress } from './press.web';

/** Below this distance a movement is part of a click. */
const CLICK = 8;

/** Lets a mouse pull lists sideways, as a finger does: most mice have no wheel for that. */
export function startMouseDragging() {
  document.addEventListener('mousedown', ({ button, target, clientX: startX }) => {
    const list = button === 0 && listAround(target as Element);
    if (!list) return;
    const startLeft = list.scrollLeft;
    let isDragging = false;

    const ending = new AbortController();
    const { signal } = ending;
    document.addEventListener('selectstart', (event) => event.preventDefault(), { signal });
    document.addEventListener(
      'mousemove',
      ({ clientX }) => {
        isDragging ||= Math.abs(clientX - startX) > CLICK;
        if (isDragging) list.scrollLeft = startLeft + startX - clientX;
      },
      { signal },
    );
    document.addEventListener(
      'mouseup',
      () => {
        ending.abort();
        if (isDragging) dropNextPress();
      },
      { signal },
    );
  });
}

function listAround(start: Element) {
  if (start.closest('input, textarea, video')) return undefined;
  for (let at: Element | null = start; at; at = at.parentElement) {
    if (at.scrollWidth > at.clientWidth && getComputedStyle(at).overflowX === 'auto') return at;
  }
  return undefined;
}
