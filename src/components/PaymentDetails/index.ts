export { PaymentDetailsCredits } from './PaymentDetailsCredits';
export { PaymentDetailsPromo } from './PaymentDetailsPromo';
export { PaymentDetailsRow } from './PaymentDetailsRow';
export { PaymentDetailsSection } from './PaymentDetailsSection';
