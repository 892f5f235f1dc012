/*
 * Shows the text fields and dropdowns, both in a working form and as single samples in fixed
 * states. The form keeps its values in useForm and checks them against the constraints below. Of
 * the single fields, the Input samples have values that never change, while Floating and Birthday
 * hold their own text and can be typed in.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { Button } from '@/components/Button';
import { Dropdown } from '@/components/Dropdown';
import { Input } from '@/components/Input';
import { TextInput } from '@/components/TextInput';
import type { TextInputProps } from '@/components/TextInput';
import { useForm, useInputProps, useValidator } from '@/components/form';
import { containerStyles } from '@/components/tokens';
import { birthdayFormatter } from '@/text/dates';
import { phoneFormatter } from '@/text/phoneTexts';
import type { Constraints } from '@/text/validation';
import { InputValidator, PHONE_NUMBER_PATTERN, ZIP_CODE_PATTERN } from '@/text/validation';

import { Sample } from '../Sample';

const states = ['Texas', 'New York', 'North Carolina'].map((label) => ({ label, value: label }));

/**
 * The state is null until one is picked, unlike the text fields, which start as empty strings.
 */
interface Address {
  name: string;
  phone: string;
  zipCode: string;
  state: string | null;
}

/**
 * All four fields must be filled, and the phone and zip code must also match their patterns.
 */
const constraints: Constraints<Address> = {
  name: { presence: true },
  phone: { presence: true, format: { pattern: PHONE_NUMBER_PATTERN } },
  zipCode: { presence: true, format: { pattern: ZIP_CODE_PATTERN } },
  state: { presence: true },
};

/**
 * Text fields get their props from useInputProps by field name, while the Dropdown is wired by
 * hand, as it reports a picked value through onChange. The names must match the keys of Address.
 * The Save button is disabled for as long as the form has errors.
 */
function AddressForm() {
  const form = useForm<Address>({
    initialValues: { name: '', phone: '', zipCode: '', state: null },
    validator: useValidator(constraints),
    validateOnChange: true,
    // Nothing is sent: a submit only resets the form. The callback may name `form` before the
    // declaration is complete, because it runs later, when the constant is set.
    onSubmit: () => form.reinitialize(),
  });
  const inputProps = useInputProps(form);
  return (
    <View>
      <Input label="Name" placeholder="As on your door" {...inputProps('name')} />
      <Input label="Phone" keyboardType="phone-pad" formatter={phoneFormatter} {...inputProps('phone')} />
      <View style={containerStyles.rowWithSpaceBetween}>
        <Input halfSize label="Zip code" keyboardType="numeric" {...inputProps('zipCode')} />
        <Dropdown
          halfSize
          label="State"
          placeholder={{ label: 'Select' }}
          items={states}
          value={form.values.state}
          onChange={(state) => form.handleValueChange('state', state)}
        />
      </View>
      <Button large title="Save" disabled={form.formHasErrors} onPress={form.handleSubmit} />
    </View>
  );
}

/**
 * For fields whose value is fixed: typing is reported here and dropped, so the sample keeps the
 * state it is meant to show.
 */
const ignore = () => undefined;

/**
 * The rest props are spread last, so an errorMessage from a sample replaces the empty one. Passing
 * text or onTextChange would likewise replace the local state and cut the field off from it.
 */
function Floating({ initial = '', ...rest }: Partial<TextInputProps> & { initial?: string }) {
  // `initial` counts at the first render only; a later change of the prop does not reach the
  // field.
  const [text, setText] = useState(initial);
  return <TextInput text={text} onTextChange={setText} errorMessage="" {...rest} />;
}

/**
 * The formatter runs on each change, and its result is what is stored, shown and checked.
 */
function Birthday() {
  const [text, setText] = useState('');
  // An empty field is not an error, but a half-typed date that isBirthday turns down shows the
  // message at once.
  const isWrong = text !== '' && !InputValidator.isBirthday(text);
  return (
    <TextInput
      placeholder="Birthday"
      testID="birthday"
      text={text}
      onTextChange={(typed) => setText(birthdayFormatter(typed))}
      errorMessage={isWrong ? 'Birthday is not valid' : ''}
    />
  );
}

const LONG = 'A very long line that has no room in its field and so has to be cut';

export const Inputs = () => (
  <>
    <Sample title="Form">
      <AddressForm />
    </Sample>
    <Sample title="Input: error, action, not editable, long">
      <Input touched label="Email" value="jane@" error="E-mail is not valid" onChangeText={ignore} />
      <Input
        label="Promo code"
        value="GLOSS10"
        action={{ text: 'Apply', onPress: ignore }}
        onChangeText={ignore}
      />
      <Input label="City" value="Austin" editable={false} onChangeText={ignore} />
      <Input label={LONG} value={LONG} onChangeText={ignore} />
      <Input multiline numberOfLines={3} label="Notes" value={LONG} onChangeText={ignore} />
    </Sample>
    <Sample title="Dropdown: no label, error, long">
      <Dropdown items={states} defaultValue="New York" disableError />
      <Dropdown items={states} label="State" error="State is required" />
      <Dropdown items={[{ label: LONG, value: 1 }]} value={1} label="Salon" />
    </Sample>
    <Sample title="TextInput: text, number, password, birthday">
      <Floating placeholder="First name" />
      <Floating placeholder="Phone" inputType="number" initial="5551234567" />
      <Floating placeholder="Password" inputType="password" initial="secret" testID="password" />
      <Birthday />
    </Sample>
    <Sample title="TextInput: error, disabled, many lines">
      <Floating placeholder="Email" initial="jane@" errorMessage="E-mail is not valid" />
      <Floating placeholder="Last name" initial="Doe" disabled />
      <Floating placeholder="How was your visit?" multiline height={120} initial={LONG} />
    </Sample>
  </>
);
