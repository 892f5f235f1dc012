import { render } from '@testing-library/react-native';
import { ActionSheetIOS } from 'react-native';

import { SystemActionSheet } from './SystemActionSheet';

const Sheet = SystemActionSheet!;
const show = jest.spyOn(ActionSheetIOS, 'showActionSheetWithOptions').mockImplementation();
const dismiss = jest.spyOn(ActionSheetIOS, 'dismissActionSheet').mockImplementation();

const cancel = jest.fn();
const options = [
  { title: 'Reschedule', onPress() {} },
  { title: 'Cancel Appointment', isDestructive: true, onPress: cancel },
  { title: 'Close', onPress() {} },
];

it('shows an iPhone’s own sheet, once, and passes on what is picked', () => {
  const { rerender } = render(<Sheet isVisible={false} options={options} />);
  expect(show).not.toHaveBeenCalled();
  for (const drawing of [options, [...options]]) rerender(<Sheet isVisible options={drawing} />);
  expect(show.mock.calls).toEqual([
    [
      {
        options: ['Reschedule', 'Cancel Appointment', 'Close'],
        cancelButtonIndex: 2,
        destructiveButtonIndex: 1,
      },
      expect.any(Function),
    ],
  ]);
  show.mock.lastCall![1](1);
  expect(cancel).toHaveBeenCalledTimes(1);
  rerender(<Sheet isVisible={false} options={options} />);
  expect(dismiss).not.toHaveBeenCalled();
});

it('takes the sheet away with its screen', () => {
  render(<Sheet isVisible options={options} />).unmount();
  expect(dismiss).toHaveBeenCalledTimes(1);
});
