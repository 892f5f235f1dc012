/*
 * Checks that a new animated value reaches the text while the component owning that value is drawn
 * only once.
 */
import { act, render, screen } from '@testing-library/react-native';

import type { Motion } from '@/platform/motion';
import { useMotion } from '@/platform/motion';

import { ReanimatedText } from './ReanimatedText';

it('follows the animated text without drawing its parent again', async () => {
  // Filled in when `Parent` renders, so the test can move the value from outside.
  let count!: Motion;
  const draw = jest.fn();
  function Parent() {
    count = useMotion(10);
    draw();
    return <ReanimatedText motion={count} text={(value) => `${value} points`} />;
  }
  render(<Parent />);
  expect(await screen.findByText('10 points')).toBeTruthy();
  act(() => count.set(20));
  expect(await screen.findByText('20 points')).toBeTruthy();
  expect(draw).toHaveBeenCalledTimes(1);
});
