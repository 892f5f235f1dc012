/*
 * Shows the app's buttons and links with a shared press counter at the top. The plain buttons come
 * from crossing two tables, looks and states, and the special kinds follow one by one. Button
 * presses run the same handler, so the counter tells whether a control reacted; the link has no
 * part in it.
 */
import { useState } from 'react';

import { Button } from '@/components/Button';
import { ButtonWithDiscount } from '@/components/ButtonWithDiscount';
import { Link } from '@/components/Link';
import { Text } from '@/components/Text';
import { TextButton } from '@/components/TextButton';

import { Sample } from '../Sample';

/**
 * Six looks times three states give 18 samples. A new row here adds three more.
 */
const LOOKS = {
  Primary: {},
  Secondary: { secondary: true },
  Large: { large: true },
  'Large secondary': { large: true, secondary: true },
  Inverse: { inverseStyle: true },
  'Inverse without border': { inverseStyle: true, noBorders: true },
};

/**
 * The keys are endings for the title: 'Large' with ', disabled' reads 'Large, disabled', and the
 * empty key leaves 'Large' alone. The joined text is also the React key and the testID, so it must
 * stay unique.
 */
const STATES = { '': {}, ', disabled': { disabled: true }, ', loading': { loading: true } };

export function Buttons() {
  const [presses, setPresses] = useState(0);
  const press = () => setPresses(presses + 1);
  return (
    <>
      <Text testID="kit-presses">{`Pressed ${presses} times`}</Text>
      {Object.entries(LOOKS).flatMap(([look, looks]) =>
        Object.entries(STATES).map(([state, states]) => (
          <Sample key={look + state} title={look + state}>
            <Button title="Add to bag" onPress={press} testID={look + state} {...looks} {...states} />
          </Sample>
        )),
      )}
      <Sample title="Two lines">
        <Button large title="Continue" subTitle="$25 per month" onPress={press} />
      </Sample>
      <Sample title="Discount">
        <ButtonWithDiscount title="Continue" subTitle="$35 " discounted="$25 per month" onPress={press} />
      </Sample>
      <Sample title="Text button">
        <TextButton text="Save" onTap={press} />
        <TextButton text="Save" onTap={press} noUnderline />
        <TextButton text="Save" onTap={press} disabled />
      </Sample>
      <Sample title="Link">
        <Text type="P2">
          Read the <Link url="https://velmora.example/about/terms" text="terms and conditions" /> first.
        </Text>
      </Sample>
    </>
  );
}
