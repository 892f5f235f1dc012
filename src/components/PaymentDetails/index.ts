export { PaymentDetailsCredits } from './PaymentDetailsCredits';
export { PaymentDetailsPromo } from './PaymentDetailsPromo';
export { PaymentDetailsSection } from './PaymentDetailsSection';
