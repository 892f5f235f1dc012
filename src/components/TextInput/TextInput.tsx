/*
 * Draws a labelled text field in a bordered box, with a show or hide button for passwords and an
 * error line below. The text lives with the owner: an edit goes out through onTextChange and comes
 * back as text, which also decides whether the placeholder fills the field or shrinks to a
 * caption. The one state kept here is whether a password is masked.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { Column } from '@/components/Grid';
import { Text } from '@/components/Text';
import { TextButton } from '@/components/TextButton';
import type { TextFieldProps } from '@/components/TextField';
import { TextField } from '@/components/TextField';
import { Colors, spacing, textStyles } from '@/components/tokens';
import { strings } from '@/text/strings';

import { TextInputPlaceholder } from './TextInputPlaceholder';
import { textInputStyles } from './styles';

/**
 * Keyboard settings for each kind of input, spread onto the field as they are. The keys double as
 * the values that inputType accepts, so a new kind needs just an entry here.
 */
const entryTypes = {
  text: { keyboardType: 'default', autoCapitalize: 'sentences', autoCorrect: true },
  number: { keyboardType: 'numeric', autoCapitalize: 'none', autoCorrect: false },
  email: { keyboardType: 'email-address', autoCapitalize: 'none', autoCorrect: false },
  password: { keyboardType: 'default', autoCapitalize: 'none', autoCorrect: false },
} as const;

export interface TextInputProps {
  text: string;
  onTextChange: (text: string) => void;
  /**
   * Also read out as the field's accessibility label.
   */
  placeholder?: string;
  onBlur?: TextFieldProps['onBlur'];
  /**
   * An empty string means no error: neutral colours and no line below the box.
   */
  errorMessage: string;
  disabled?: boolean;
  /** A "number" reports its digits alone, however they are shown. */
  inputType?: keyof typeof entryTypes;
  testID?: string;
  multiline?: boolean;
  /**
   * Height of the box alone; an error line adds to it.
   */
  height?: number;
}

export function TextInput({
  text,
  onTextChange,
  placeholder,
  onBlur,
  errorMessage,
  disabled = false,
  inputType = 'text',
  testID = 'text-input',
  multiline = false,
  height = 52,
}: TextInputProps) {
  // Only the first render looks at inputType. Afterwards the value changes through the button,
  // which is drawn for passwords alone.
  const [isHidden, setHidden] = useState(inputType === 'password');
  // One colour for border, placeholder and error line, so they change together.
  const accentColor = errorMessage ? Colors.feedbackColor1 : Colors.uiColor6;
  const backgroundColor = disabled ? Colors.uiColor5 : 'transparent';

  return (
    <Column flex={0} gap={spacing['4xs']}>
      <View style={[textInputStyles.wrapper, { backgroundColor, borderColor: accentColor, height }]}>
        <TextInputPlaceholder
          placeholder={placeholder}
          isExpanded={!text}
          color={accentColor}
          textType="P1"
        />
        <TextField
          {...entryTypes[inputType]}
          accessibilityLabel={placeholder}
          testID={testID}
          value={text}
          onChangeText={(next) => onTextChange(inputType === 'number' ? next.replace(/[^0-9]/g, '') : next)}
          onBlur={onBlur}
          editable={!disabled}
          multiline={multiline}
          secureTextEntry={isHidden}
          style={[textStyles.P1, textInputStyles.textInput, multiline && textInputStyles.multiline]}
        />
        {inputType === 'password' && (
          <TextButton
            noUnderline
            text={isHidden ? strings.TEXT_INPUT.show : strings.TEXT_INPUT.hide}
            onTap={() => setHidden(!isHidden)}
          />
        )}
      </View>
      {errorMessage !== '' && (
        <Text type="P2_B" role="alert" color={accentColor}>
          {errorMessage}
        </Text>
      )}
    </Column>
  );
}
