/*
 * Renders a labelled text field with an optional error line and an inline action. The parent owns
 * the value: an edit passes through the formatter to onChangeText and shows once it comes back as
 * value. One derived flag mounts the error message and colors both label and border.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';

import type { TextFieldProps } from '@/components/TextField';
import { TextField } from '@/components/TextField';
import { HIDES_CARET } from '@/platform/caret';
import { strings } from '@/text/strings';

import type { ActionProps } from './Action';
import { Action } from './Action';
import { Error } from './Error';
import { Label } from './Label';
import { styles } from './styles';

export type InputProps = Omit<TextFieldProps, 'onChangeText'> & {
  /**
   * Receives formatted text on edits, but the value as it stands on mount.
   */
  onChangeText: (text: string) => void;
  /** Shapes every edit before it is reported. */
  formatter?: (text: string) => string;
  label?: string;
  /**
   * Set by the parent, as the component doesn't watch the focus itself.
   */
  active?: boolean;
  /** The field was left at least once; before that no error shows. */
  touched?: boolean;
  /**
   * Of a list, just the first entry is shown.
   */
  error?: string | string[];
  displayError?: boolean;
  halfSize?: boolean;
  action?: Pick<ActionProps, 'text' | 'onPress'>;
  /** Of the field while it has the focus. */
  activeStyle?: TextFieldProps['style'];
  wrapperStyle?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<ViewStyle>;
};

/**
 * The default of returnKeyType reads keyboardType, which must therefore stay ahead of it in this
 * list.
 */
export function Input({
  value = '',
  onChangeText,
  formatter = (text) => text,
  label = '',
  active = false,
  touched = false,
  error = '',
  displayError = true,
  placeholder = '',
  editable = true,
  halfSize = false,
  action,
  caretHidden = false,
  keyboardType = 'default',
  returnKeyType = keyboardType === 'numeric' ? 'done' : undefined,
  accessibilityLabel,
  accessibilityHint,
  testID = 'input',
  style,
  activeStyle,
  wrapperStyle,
  labelStyle,
  ...rest
}: InputProps) {
  // Fixed at mount; a later change of caretHidden has no effect.
  const [isCaretHidden] = useState(HIDES_CARET || caretHidden);
  // Length works for both forms of error: '' and [] give 0 and show nothing.
  const showingError = displayError && touched && error.length > 0;
  const description = `${label} ${strings.COMMON.field}`;

  // Forms learn of their fields by this first report.
  const reportValue = useEffectEvent(() => onChangeText(value));
  // The empty dependency list keeps the report from repeating on later renders. The void drops the
  // callback's result, because React takes whatever an effect returns for its cleanup.
  useEffect(() => void reportValue(), []);

  // The remaining props are spread last on the field, so a caller can turn blurOnSubmit off.
  return (
    <View style={[styles.container, halfSize && styles.halfSize, wrapperStyle]}>
      <Label
        text={label}
        active={active}
        showingError={showingError}
        isEmpty={!value}
        disabled={!editable}
        style={labelStyle}
        testID="label"
      />
      <View>
        <TextField
          blurOnSubmit
          testID={testID}
          style={[
            styles.input,
            action && styles.withAction,
            style,
            active && [styles.inputActive, activeStyle],
            showingError && styles.hasError,
            !editable && styles.disabled,
          ]}
          value={value}
          onChangeText={(text) => onChangeText(formatter(text))}
          accessibilityLabel={accessibilityLabel || description}
          accessibilityHint={accessibilityHint ?? description}
          caretHidden={isCaretHidden}
          placeholder={active ? placeholder : ''}
          editable={editable}
          keyboardType={keyboardType}
          returnKeyType={returnKeyType}
          {...rest}
        />
        {showingError && <Error error={error} />}
      </View>
      {action && <Action text={action.text} onPress={action.onPress} />}
    </View>
  );
}
