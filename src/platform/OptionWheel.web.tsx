import type { OptionPickerProps } from './OptionPicker';
import { OptionPicker } from './OptionPicker';

/** A list that stays open, where a browser acts as an iPhone. */
export const OptionWheel = (props: OptionPickerProps) => <OptionPicker {...props} {...{ size: 6 }} />;
