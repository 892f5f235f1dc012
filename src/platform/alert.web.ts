import type { AlertContent } from './alert';

const LOOK = `
  dialog { box-sizing: border-box; width: min(320px, calc(100vw - 48px)); max-height: calc(100vh - 96px);
    padding: 24px 24px 12px; border: 0; border-radius: 16px; color: #343434; background: #fff;
    font: 16px/24px Averta-Regular, sans-serif; box-shadow: 0 12px 40px #34343440; animation: appear 0.2s ease-out; }
  dialog::backdrop { background: #34343480; animation: fade 0.2s; }
  h2 { margin: 0; font: 18px/24px Averta-Bold, sans-serif; }
  p { margin: 8px 0 0; white-space: pre-line; overflow-wrap: anywhere; }
  div { display: flex; flex-wrap: wrap; justify-content: flex-end; gap: 4px; margin: 16px -12px 0; }
  button { min-height: 44px; padding: 0 12px; border: 0; border-radius: 8px; color: #911885; background: none;
    font: 14px/18px Averta-Bold, sans-serif; text-transform: uppercase; cursor: pointer; }
  button:hover { background: #f8eef7; }
  button:focus-visible { outline: 2px solid #911885; }
  button[data-style='cancel'] { color: #666; }
  button[data-style='destructive'] { color: #d10022; }
  @keyframes appear { from { opacity: 0; transform: scale(0.94); } }
  @keyframes fade { from { opacity: 0; } }
`;

/** For each open alert, what leaving it without an answer does. */
const standing = new Set<() => void>();

/**
 * To be called on every move. An alert belongs to the screen that asked, and the browser's back and forward buttons reach
 * past it. The app's own way back fires "popstate" as well, but no move is made during that one.
 */
export function leaveAlertsOnBrowserMove() {
  if (window.event?.type === 'popstate') for (const leave of standing) leave();
}

/** The browser has no alert with buttons of one's own. Its modal dialogs keep the focus inside by themselves. */
export function showAlert({
  title,
  message = '',
  buttons = [{ text: 'OK' }],
  isDismissible = true,
}: AlertContent) {
  const frame = document.createElement('div');
  const dialog = document.createElement('dialog');
  dialog.setAttribute('role', 'alertdialog');
  dialog.setAttribute('aria-label', title);

  const close = (onPress?: () => void) => {
    standing.delete(leave);
    dialog.close();
    frame.remove();
    onPress?.();
  };
  const row = element('div');
  for (const { text, style = 'default', onPress } of buttons) {
    const button = element('button', text);
    button.dataset.style = style;
    button.onclick = () => close(onPress);
    row.append(button);
  }
  dialog.append(element('h2', title), message && element('p', message), row);

  const cancel = buttons.find(({ style }) => style === 'cancel');
  function leave() {
    if (isDismissible || cancel) close(cancel?.onPress);
  }
  standing.add(leave);
  dialog.onkeydown = (event) => {
    if (event.key !== 'Escape') return;
    event.preventDefault();
    // A modal below closes when the key comes up, and would take this press for its own.
    dialog.onkeyup = (release) => {
      release.stopPropagation();
      leave();
    };
  };
  dialog.onclick = ({ target, clientX, clientY }) => {
    if (target !== dialog || !isDismissible) return;
    const { left, right, top, bottom } = dialog.getBoundingClientRect();
    if (clientX < left || clientX > right || clientY < top || clientY > bottom) close();
  };

  // A tree of its own keeps the alert's look and the app's apart.
  frame.attachShadow({ mode: 'open' }).append(element('style', LOOK), dialog);
  document.body.append(frame);
  dialog.showModal();
}

function element(tag: string, text = '') {
  const made = document.createElement(tag);
  made.textContent = text;
  return made;
}
