import { act, render, screen } from '@testing-library/react-native';
import type { SharedValue } from 'react-native-reanimated';
import { useSharedValue } from 'react-native-reanimated';

import { ReanimatedText } from './ReanimatedText';

it('follows the animated text without drawing its parent again', async () => {
  let text!: SharedValue<string>;
  const draw = jest.fn();
  function Parent() {
    text = useSharedValue('10 points');
    draw();
    return <ReanimatedText text={text} />;
  }
  render(<Parent />);
  expect(await screen.findByText('10 points')).toBeTruthy();
  act(() => {
    text.value = '20 points';
  });
  expect(await screen.findByText('20 points')).toBeTruthy();
  expect(draw).toHaveBeenCalledTimes(1);
});
