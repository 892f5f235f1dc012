export { CardDropIn } from './CardDropIn';
