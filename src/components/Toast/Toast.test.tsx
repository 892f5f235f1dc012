/*
 * Shows toasts through the useShowToast hook and checks what makes them go and where they are
 * drawn. The screen helper renders the hook, and presses or a captured listener then play the
 * user's part.
 */
import { act, fireEvent, screen, within } from '@testing-library/react-native';

import { Modal } from '@/components/Modal';

import { renderScreenHook } from '../../../tests/renderScreen';

import type { ToastOptions } from './Toast';
import { useShowToast } from './ToastProvider';

/**
 * Setting the toast changes state, so it runs inside act; the toast is on screen when this
 * returns.
 */
function show(options: ToastOptions) {
  const { result } = renderScreenHook(useShowToast);
  act(() => result.current.showToast(options));
}

it('goes when the screen that showed it loses the focus', () => {
  let blur = () => {};
  // Stands in for the navigation and keeps the toast's blur listener, so that the test can call it
  // at will.
  const addListener = (_: 'blur', onBlur: () => void) => {
    blur = onBlur;
    return () => {};
  };
  // Being fixed, the toast has no timer, so only the blur can take it away.
  show({ message: 'Saved', fixed: true, navigation: { addListener } });
  expect(screen.getByText('Saved')).toBeTruthy();
  act(() => blur());
  expect(screen.queryByText('Saved')).toBeNull();
});

it('stays after its action and goes by its close button', () => {
  const action = jest.fn();
  const closeAction = jest.fn();
  show({ message: 'Failed', actionLabel: 'Cards', action, closeAction });
  fireEvent.press(screen.getByText('Cards'));
  expect(action).toHaveBeenCalledTimes(1);
  expect(screen.getByText('Failed')).toBeTruthy();
  fireEvent.press(screen.getByLabelText('Close'));
  expect(closeAction).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Failed')).toBeNull();
});

// The toast must be drawn in one place at a time: inside the modal while that is open, in the app
// again once it has closed.
it('shows in an open modal, which would cover it, and outlasts that', () => {
  let isOpen = true;
  const { result, rerender } = renderScreenHook(useShowToast, {
    wrapper: ({ children }) => (
      <>
        {children}
        <Modal label="Billing" modalVisible={isOpen} testID="billing" />
      </>
    ),
  });
  act(() => result.current.showToast({ message: 'Declined', fixed: true }));
  expect(screen.getAllByText('Declined')).toHaveLength(1);
  expect(within(screen.getByTestId('billing')).getByText('Declined')).toBeTruthy();

  // The wrapper reads this variable whenever it renders, so the rerender closes the modal.
  isOpen = false;
  rerender({});
  expect(screen.queryByTestId('billing')).toBeNull();
  expect(screen.getByText('Declined')).toBeTruthy();
});
