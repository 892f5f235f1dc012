import { act, fireEvent, screen } from '@testing-library/react-native';

import { getPaymentProfiles } from '@/data/requests/payment';
import { getThirdPartyPaymentsSettings } from '@/data/requests/settings';
import { go, goBack } from '@/navigation/go';
import { PAYMENT_PROFILE_AFTERPAY } from '@/text/paymentConstants';

import { storeOf } from '../../../tests/localStore';
import { renderScreen } from '../../../tests/renderScreen';

import { CheckoutForm } from './CheckoutForm';

jest.mock('@/navigation/go');

it('waits for a payment method, closes its picker once, and names pay-later’s next step', async () => {
  const { store } = await storeOf('new');
  await store.dispatch(getThirdPartyPaymentsSettings());
  await store.dispatch(getPaymentProfiles());
  const [submit, report] = [jest.fn(), jest.fn()];
  renderScreen(
    <CheckoutForm buttonTitle="PAY NOW" buttonHint="" onSubmit={submit} setSelectedPaymentProfile={report} />,
    { store },
  );
  expect(screen.getByLabelText('PAY NOW')).toBeDisabled();
  expect(screen.getByText('By clicking pay now you accept the')).toBeTruthy();

  fireEvent.press(screen.getByText('SELECT'));
  const { onPaymentProfileSelected: answer } = jest.mocked(go).mock.lastCall![1] as any;
  act(() => [PAYMENT_PROFILE_AFTERPAY, PAYMENT_PROFILE_AFTERPAY].forEach(answer));
  expect(goBack).toHaveBeenCalledTimes(1);
  expect(report.mock.calls).toEqual([[undefined], [PAYMENT_PROFILE_AFTERPAY]]);

  fireEvent.press(screen.getByText('CONTINUE'));
  expect(submit).toHaveBeenCalledWith({
    paymentProfile: PAYMENT_PROFILE_AFTERPAY,
    shippingAddress: undefined,
  });
});
