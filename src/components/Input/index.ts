export * from './Error';
export * from './Input';
export * from './Label';
export { errorColor, inputStyle } from './styles';
