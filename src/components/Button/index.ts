export * from './Button';
export { buttonTextStyle } from './styles';
