export { OptionPicker as OptionWheel } from './OptionPicker';
