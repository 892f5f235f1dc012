import { act, render } from '@testing-library/react-native';
import type { PropsWithChildren, ReactNode } from 'react';
import {
  createContext,
  useContext,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';

import { UntilClosed, Window } from '.';

jest.unmock('.');

const MOVES_MS = 400;

/** By name, each with those that are open above it. */
type Windows = Map<string, unknown>;
const app: Windows = new Map();
const Opener = createContext(app);
const refused: string[] = [];

type ModalProps = PropsWithChildren<{
  testID: string;
  visible: boolean;
  animationType: string;
  onShow: () => void;
  onDismiss: () => void;
}>;

/** Takes its time to open and to close a window, refuses one beside another for good, and is silent of one taken away. */
function MockModal({ testID: name, visible, animationType, onShow, onDismiss, children }: ModalProps) {
  const opener = useContext(Opener);
  const [above] = useState<Windows>(new Map());
  const isDrawn = useRef(true);
  useEffect(() => () => void (isDrawn.current = false), []);
  const closesIn = useRef(0);
  useLayoutEffect(() => void (closesIn.current = animationType === 'none' ? 0 : MOVES_MS));
  const start = useEffectEvent(() => {
    if (opener.size) return void refused.push(`${name} beside ${[...opener.keys()]}`);
    opener.set(name, above);
    const showing = setTimeout(onShow, MOVES_MS);
    return () => {
      clearTimeout(showing);
      const close = () => {
        opener.delete(name);
        if (isDrawn.current) onDismiss();
      };
      if (closesIn.current) setTimeout(close, closesIn.current);
      else close();
      // Of windows that are taken away together, the inner ones go first.
      setTimeout(() => above.size && refused.push(`${name} closes under ${[...above.keys()]}`));
    };
  });
  useEffect(() => {
    if (visible && name !== 'out of sight') return start();
  }, [visible, name]);
  return visible && <Opener value={above}>{children}</Opener>;
}
jest.mock('react-native/Libraries/Modal/Modal', () => ({
  get default() {
    return MockModal;
  },
}));

const wait = (ms = MOVES_MS) => act(() => jest.advanceTimersByTime(ms));
const open = () => [...app.keys()];

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.runAllTimers();
  jest.useRealTimers();
  expect(refused).toEqual([]);
});

it.each([
  ['closes', <Window key="1" testID="first" visible={false} />, MOVES_MS],
  ['is taken away', undefined, 1000],
])('opens a window once the one before %s', (_, first, ms) => {
  const second = <Window testID="second" />;
  const drawn = (before: ReactNode) => (
    <>
      {before}
      {second}
    </>
  );
  const { rerender } = render(drawn(<Window key="1" testID="first" />));
  wait(5000);
  expect(open()).toEqual(['first']);
  rerender(drawn(first));
  wait(ms);
  expect(open()).toEqual(['second']);
});

it('keeps nobody waiting for a window out of sight', () => {
  render(
    <>
      <Window testID="out of sight" />
      <Window testID="second" />
    </>,
  );
  wait(1000);
  expect(open()).toEqual(['second']);
});

it('opens a window anew only once it has closed', () => {
  const { rerender } = render(<Window testID="first" />);
  wait();
  for (const isOpen of [false, true]) rerender(<Window testID="first" visible={isOpen} />);
  wait();
  expect(open()).toEqual(['first']);
});

it('opens a window above the one that it is drawn in, and closes it before that', () => {
  const sheetWithList = (isOpen: boolean) => (
    <Window testID="sheet" visible={isOpen}>
      <Window testID="list" />
    </Window>
  );
  const { rerender } = render(sheetWithList(true));
  wait();
  expect(app.get('sheet')).toEqual(new Map([['list', new Map()]]));
  rerender(sheetWithList(false));
  wait();
  expect(open()).toEqual(['sheet']);
  wait();
  expect(open()).toEqual([]);
});

it('takes windows away together with the screen that they were opened from', () => {
  const { unmount } = render(
    <Window testID="sheet">
      <Window testID="list" />
    </Window>,
  );
  wait();
  wait();
  unmount();
  wait();
  expect(open()).toEqual([]);
});

it('keeps what is taken away until it has closed, and then draws the next', () => {
  const { rerender } = render(
    <UntilClosed>
      <Window key="1" testID="first" />
    </UntilClosed>,
  );
  wait();
  rerender(
    <UntilClosed>
      <Window key="2" testID="second" />
    </UntilClosed>,
  );
  wait();
  expect(open()).toEqual(['second']);
  rerender(<UntilClosed />);
  wait();
  expect(open()).toEqual([]);
});
