/*
 * Tests the payment methods screen as a picker, with a real store for a named customer and with
 * navigation and the card entry mocked. One test presses rows and checks what the callback
 * receives. The others open the screen only to add a card and check when it goes back by itself.
 * openPicker does the shared setup and returns the callback to inspect.
 */
import { NavigationContext } from '@react-navigation/native';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { goBack } from '@/navigation/go';
import { showCardDropIn, USER_CANCELLATION } from '@/platform/cardDropIn';

import { storeOf } from '../../../../tests/localStore';
import { renderScreen } from '../../../../tests/renderScreen';

import { PaymentMethodsScreen } from './PaymentMethodsScreen';

// Turns goBack into a mock whose calls can be counted.
jest.mock('@/navigation/go');
// The factory has to supply USER_CANCELLATION too, since it replaces the whole module and a test
// rejects with that code.
jest.mock('@/platform/cardDropIn', () => ({
  USER_CANCELLATION: 'USER_CANCELLATION',
  showCardDropIn: jest.fn(),
}));
// The mocks are shared by the whole module, so without this a goBack from one test would count in
// the next.
beforeEach(() => jest.clearAllMocks());

const navigation: any = { setOptions() {}, isFocused: () => true, addListener: () => () => {} };

// openPicker installs fake timers only after its store is ready; this gives the next store real
// ones again.
afterEach(() => jest.useRealTimers());

async function openPicker(customer: string, fromBookingFlow = false) {
  const { store } = await storeOf(customer);
  // Timers then fire only while the test waits, and none outlives it.
  jest.useFakeTimers();
  const onPaymentProfileSelected = jest.fn();
  renderScreen(
    <NavigationContext value={navigation}>
      <PaymentMethodsScreen route={{ params: { onPaymentProfileSelected, fromBookingFlow } }} />
    </NavigationContext>,
    { store },
  );
  return onPaymentProfileSelected;
}

it('hands over neither a declined card nor one in its last month, and a good one once', async () => {
  const onSelected = await openPicker('wallet');
  await screen.findByText('XXXX 4242');
  // The first two rows must ignore the press. The second press on 4242 shows that a choice is
  // handed over once only.
  for (const digits of ['5454', '1117', '4242', '4242']) fireEvent.press(screen.getByText(`XXXX ${digits}`));
  // The lists must match in length too, so this also fails on an extra call.
  expect(onSelected.mock.calls).toMatchObject([[{ ccNum: '4242' }]]);
  // The wallet holds a declined card, but a picker must not offer to replace it.
  expect(screen.queryByText('REPLACE PAYMENT METHOD')).toBeNull();
});

describe('opened only to add a card', () => {
  it('goes back when the customer gives up', async () => {
    // Stands for the customer closing the card entry.
    jest.mocked(showCardDropIn).mockRejectedValueOnce({ code: USER_CANCELLATION });
    const onSelected = await openPicker('new', true);
    await waitFor(() => expect(goBack).toHaveBeenCalledTimes(1));
    expect(onSelected).not.toHaveBeenCalled();
  });

  it('leaves the way back to the opener that gets the card', async () => {
    jest.mocked(showCardDropIn).mockResolvedValueOnce({ nonce: 'card_Visa_1111_1240', type: 'Visa' });
    const onSelected = await openPicker('new', true);
    const address = {
      'First Name': 'Nia',
      'Last Name': 'Cole',
      'Street 1': '1 Main St',
      'Zip Code': '94107',
    };
    for (const [label, text] of Object.entries(address))
      fireEvent.changeText(await screen.findByLabelText(`${label} Field`), text);
    // Leaving the field starts the lookup that fills in city and state, so the test waits for the
    // city before it saves.
    fireEvent(screen.getByLabelText('Zip Code Field'), 'blur');
    await screen.findByDisplayValue('San Francisco');
    fireEvent.press(screen.getByText('SAVE'));
    await waitFor(() => expect(onSelected.mock.calls).toMatchObject([[{ ccNum: '1111' }]]));
    expect(goBack).not.toHaveBeenCalled();
  });
});
