/*
 * Opens the app's card sheet, with or without PayPal, and prints how it ended.
 */
import { useState } from 'react';

import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { showCardDropIn } from '@/platform/cardDropIn';

import { Sample } from '../Sample';

export function NewCard() {
  const [outcome, setOutcome] = useState('');
  // Both endings land in the same text: the type on success, the code on rejection. A new result
  // replaces the last one.
  const open = (payPal: boolean) =>
    showCardDropIn({ clientToken: '', payPal }).then(
      ({ type }) => setOutcome(type),
      ({ code }) => setOutcome(code),
    );
  return (
    <Sample title="The app's own sheet for cards">
      <Button title="Card" onPress={() => open(false)} />
      <Button title="Card or PayPal" onPress={() => open(true)} />
      <Text>{outcome}</Text>
    </Sample>
  );
}
