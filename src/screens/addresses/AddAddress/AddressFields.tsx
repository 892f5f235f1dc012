import { StyleSheet, View } from 'react-native';

import { Input } from '@/components/Input';
import type { useCheckedForm } from '@/components/form';
import { testIds } from '@/components/testIds';
import type { Region } from '@/data/api/operations/payment';
import { Form } from '@/platform/Form';
import { nationalPhone } from '@/text/phoneTexts';
import { strings } from '@/text/strings';

import { StateDropdown } from '../StateDropdown';
import { useZipLookup } from '../useZipLookup';

import type { AddressValues } from './addressValues';

const texts = strings.ADD_ADDRESS;
const ids = testIds.ADDRESS;

interface AddressFieldsProps {
  form: ReturnType<typeof useCheckedForm<AddressValues>>;
  states: Region[];
}

export function AddressFields({ form: { values, change, inputProps, submit }, states }: AddressFieldsProps) {
  const zipLookup = useZipLookup(values.zipCode, ({ city, state }) => {
    change('city', city);
    change('state', state);
  });
  // The form has no messages before the first try to save.
  const field = (name: keyof AddressValues) => ({ ...inputProps(name), label: texts[name], touched: true });
  const zip = field('zipCode');

  return (
    <Form onSubmit={submit}>
      <View style={styles.row}>
        <Input {...field('firstName')} halfSize autoComplete="given-name" testID={ids.firstName} />
        <Input {...field('lastName')} halfSize autoComplete="family-name" testID={ids.lastName} />
      </View>
      <Input {...field('street1')} autoCapitalize="none" autoComplete="address-line1" testID={ids.street} />
      <Input {...field('street2')} autoCapitalize="none" autoComplete="address-line2" />
      <Input
        {...zip}
        error={zipLookup.error ?? zip.error}
        keyboardType="numeric"
        autoComplete="postal-code"
        testID={ids.zipCode}
        onBlur={() => {
          zip.onBlur();
          zipLookup.lookUp();
        }}
      />
      <View style={styles.row}>
        <Input {...field('city')} halfSize autoCapitalize="none" testID={ids.city} />
        <StateDropdown
          states={states}
          value={values.state}
          error={field('state').error}
          disableError={!field('state').error}
          style={styles.state}
          testID={ids.state}
          onChange={(state) => change('state', state ?? '')}
        />
      </View>
      <Input
        {...field('phone')}
        formatter={nationalPhone}
        keyboardType="phone-pad"
        autoComplete="tel"
        testID={ids.phone}
      />
    </Form>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  state: { marginBottom: 8 },
});
