export * from './Error';
export * from './Input';
export * from './Label';
export { errorColor, halfSizeWidth, inputStyle } from './styles';
