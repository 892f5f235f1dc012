import { NavigationContext } from '@react-navigation/native';
import { fireEvent, screen } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';

import { renderScreen, renderScreenHook } from '../../../tests/renderScreen';

import { useSetNextHeader } from './useSetNextHeader';

it('shows "Next" in the header only while it is wanted', () => {
  const [setOptions, onPress] = [jest.fn(), jest.fn()];
  const wrapper = ({ children }: PropsWithChildren) => (
    <NavigationContext value={{ setOptions } as never}>{children}</NavigationContext>
  );
  // Takes the latest call, because a change of `visible` sets new options and the earlier ones
  // still hold the old value.
  const headerRight = () => setOptions.mock.lastCall[0].headerRight();
  const { rerender } = renderScreenHook((visible: boolean) => useSetNextHeader(visible, onPress), {
    initialProps: false,
    wrapper,
  });
  expect(headerRight()).toBeFalsy();

  rerender(true);
  renderScreen(headerRight());
  fireEvent.press(screen.getByTestId('next'));
  expect(onPress).toHaveBeenCalled();
});
