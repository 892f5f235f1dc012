import type { ComponentProps, ReactElement } from 'react';
import { createContext, useContext, useEffect, useRef, useState } from 'react';
import { Modal } from 'react-native';

import type { Line, Turn } from './line';
import { takeTurn, whenClosed } from './line';

const ABOVE_APP: Line = [];
/** The windows that open from the same one, or from the app itself. */
const Siblings = createContext(ABOVE_APP);
const IsClosing = createContext(false);

/**
 * An iPhone refuses a window that opens beside another or before that has closed, and React Native never tries again. So
 * each waits for those before it. Only one that is drawn inside another opens above that.
 */
export function Window({
  visible = true,
  onShow,
  onDismiss,
  children,
  ...rest
}: ComponentProps<typeof Modal>) {
  const siblings = useContext(Siblings);
  const isWanted = !useContext(IsClosing) && visible;
  const [isOpen, setIsOpen] = useState(false);
  const [isShown, setIsShown] = useState(false);
  const [inside] = useState<Line>([]);
  const turn = useRef<Turn>(undefined);

  useEffect(() => {
    if (!isWanted) return;
    const own = takeTurn(siblings, (begun) => {
      turn.current = begun;
      setIsOpen(true);
    });
    return () => {
      // Closed before the one above it, it would stay: invisible, and over everything.
      whenClosed(inside, () => {
        setIsOpen(false);
        own.isClosing();
      });
    };
  }, [isWanted, siblings, inside]);

  return (
    <Modal
      {...rest}
      visible={isOpen}
      // Taken away together with the one below, it has to be gone at once. That can’t close under it, and would stay.
      animationType={isOpen && isShown && siblings !== ABOVE_APP ? 'none' : rest.animationType}
      onShow={(event) => {
        setIsShown(true);
        turn.current?.hasOpened();
        onShow?.(event);
      }}
      onDismiss={() => {
        setIsShown(false);
        turn.current?.hasClosed();
        onDismiss?.();
      }}
    >
      <IsClosing value={!isWanted}>
        <Siblings value={inside}>{children}</Siblings>
      </IsClosing>
    </Modal>
  );
}

/** For a window that is shown while it is drawn: taken out of this, it stays until it has closed. */
export function UntilClosed({ children }: { children?: ReactElement }) {
  const siblings = useContext(Siblings);
  const [drawn, setDrawn] = useState(children);
  const isLeaving = drawn && (drawn.type !== children?.type || drawn.key !== children.key);
  if (!isLeaving && drawn !== children) setDrawn(children);
  useEffect(() => {
    if (isLeaving) return whenClosed(siblings, () => setDrawn(undefined));
  }, [isLeaving, siblings]);
  return <IsClosing value={Boolean(isLeaving)}>{drawn}</IsClosing>;
}

/** For a vendor's window, which would be refused as ours are. */
export const untilWindowsClosed = () => new Promise<void>((resolve) => whenClosed(ABOVE_APP, resolve));
