export { PriceDisplay } from './PriceDisplay';
