export { CheckoutForm } from './CheckoutForm';
export { SelectedPaymentProfile } from './SelectedPaymentProfile';
