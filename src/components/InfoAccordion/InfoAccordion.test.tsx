/*
 * Checks that the accordion starts closed, that a press on its header mounts the content and that
 * a second press removes it.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { Text } from '@/components/Text';

import { InfoAccordion } from './InfoAccordion';

it('opens and closes with its header', () => {
  render(
    <InfoAccordion title="Why this shade?">
      <Text>It suits you</Text>
    </InfoAccordion>,
  );
  expect(screen.queryByText('It suits you')).toBeNull();
  // Finding the button by its expanded state also checks what assistive technology is told.
  fireEvent.press(screen.getByRole('button', { expanded: false }));
  expect(screen.getByText('It suits you')).toBeTruthy();
  fireEvent.press(screen.getByRole('button', { expanded: true }));
  expect(screen.queryByText('It suits you')).toBeNull();
});
