import type { View } from './views';
import { textsIn } from './views';

const MOVES_MS = 400;

interface Window {
  view: View;
  /** The window that it is drawn in. */
  opener?: View;
  isClosing: boolean;
}
interface Listeners {
  later: (work: () => void, ms: number) => void;
  tell: (view: View, event: string) => void;
  refuse: (reason: string) => void;
}

function windowsIn(view: View, opener?: View): Window[] {
  const isWindow = view.name === 'RCTModalHostView' && view.props.visible;
  const inside = view.children.flatMap((child) => windowsIn(child, isWindow ? view : opener));
  return isWindow ? [{ view, opener, isClosing: false }, ...inside] : inside;
}

const nameOf = ({ view }: Window) => `“${textsIn(view)[0]}”`;

/**
 * An iPhone refuses a window that opens beside another or before that has closed, and React Native never tries again.
 * Only one that is drawn inside another opens above that.
 */
export function watchWindows({ later, tell, refuse }: Listeners) {
  const open = new Map<number, Window>();

  function show(window: Window) {
    const before = [...open.values()].find(({ opener }) => opener?.tag === window.opener?.tag);
    if (before)
      refuse(`${nameOf(window)} while ${nameOf(before)} is ${before.isClosing ? 'still closing' : 'open'}`);
    open.set(window.view.tag, window);
    later(() => tell(window.view, 'topShow'), MOVES_MS);
  }

  function close(window: Window) {
    window.isClosing = true;
    later(() => {
      open.delete(window.view.tag);
      tell(window.view, 'topDismiss');
    }, MOVES_MS);
  }

  return (views: View[]) => {
    const wanted = views.flatMap((view) => windowsIn(view));
    const isWanted = (tag: number) => wanted.some(({ view }) => view.tag === tag);
    for (const [tag, window] of open) if (!window.isClosing && !isWanted(tag)) close(window);
    for (const window of wanted) if (open.get(window.view.tag)?.isClosing !== false) show(window);
  };
}
