/** More than an iPhone takes to open or to close a window. */
const PATIENCE_MS = 1000;

/** The window whose turn it is, and behind it those that wait. */
export type Line = (() => void)[];

export interface Turn {
  hasOpened: () => void;
  isClosing: () => void;
  hasClosed: () => void;
}

/**
 * Calls `open` once all windows before this one have closed. The turn ends when it has closed too, or when that isn't
 * heard of: it was taken out of the tree, or hangs in a screen that is out of sight.
 */
export function takeTurn(line: Line, open: (turn: Turn) => void): Turn {
  let opening: ReturnType<typeof setTimeout> | undefined;
  const begin = () => {
    opening = setTimeout(leave, PATIENCE_MS);
    open(turn);
  };
  function leave() {
    clearTimeout(opening);
    const place = line.indexOf(begin);
    if (place < 0) return;
    line.splice(place, 1);
    if (place === 0) line[0]?.();
  }
  const turn: Turn = {
    hasOpened: () => clearTimeout(opening),
    isClosing: () => void (line[0] === begin ? setTimeout(leave, PATIENCE_MS) : leave()),
    hasClosed: leave,
  };
  line.push(begin);
  if (line.length === 1) begin();
  return turn;
}

/** Calls `act` once all windows of the line have closed, unless the returned function was called before. */
export const whenClosed = (line: Line, act: () => void) =>
  takeTurn(line, ({ hasClosed }) => {
    act();
    hasClosed();
  }).hasClosed;
