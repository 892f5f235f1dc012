/*
 * Shows the controls for choosing something, in their usual and their disabled or overlong forms.
 * Small wrapper components hold the state that the controlled ones need, pass it down as props and
 * take the new value back through the callback. Each use of a wrapper has its own state, so the
 * samples do not affect one another.
 */
import { useState } from 'react';

import { PillMultiSelect } from '@/components/PillMultiSelect';
import { QuantitySelector } from '@/components/QuantitySelector';
import { RadioButton, RadioButtonList } from '@/components/RadioButton';
import { Switch } from '@/components/Switch';
import { Text } from '@/components/Text';
import { TimeRange } from '@/components/TimeRange';
import { VariantSelector } from '@/components/VariantSelector';

import { Sample } from '../Sample';

const LONG = 'A choice that needs more than one line to say what the customer agrees to';

/**
 * Starts ticked. The new state is the second argument of onValueChange; the first is not needed
 * here.
 */
function CheckBox({ label, circled }: { label: string; circled?: boolean }) {
  const [active, setActive] = useState(true);
  return (
    <RadioButton
      label={label}
      circled={circled}
      active={active}
      onValueChange={(_, next) => setActive(next)}
    />
  );
}

/**
 * Nothing is chosen at first, so the error shows until the first choice sets a reason. The text
 * doubles as the value.
 */
function Reasons() {
  const [reason, setReason] = useState<string>();
  const data = ['I am ill', 'Other...'].map((text) => ({ value: text, label: text }));
  return (
    <RadioButtonList
      data={data}
      value={reason}
      error={reason ? undefined : 'Select one.'}
      onValueChange={setReason}
    />
  );
}

/**
 * A press toggles one value and leaves the rest: from "fine", pressing "curly" gives "fine,
 * curly", and pressing "fine" after that leaves "curly". Newly chosen values go to the end, but
 * the pills keep the order of options.
 */
function Pills() {
  const [chosen, setChosen] = useState(['fine']);
  const options = ['fine', 'medium', 'thick', 'curly', 'straight', 'very long hair', 'mostly gray'];
  return (
    <PillMultiSelect
      id="hair"
      title="Hair type"
      options={options.map((text) => ({ text, value: text, selected: chosen.includes(text) }))}
      onOptionPress={(_, value) =>
        setChosen(chosen.includes(value) ? chosen.filter((other) => other !== value) : [...chosen, value])
      }
    />
  );
}

/**
 * Only flips a local flag; nothing here asks the device for biometrics.
 */
function BiometricSwitch() {
  const [isOn, setOn] = useState(false);
  return <Switch accessibilityLabel="Use Face ID" isOn={isOn} onChange={setOn} />;
}

/**
 * The fixed "AM" holds because the hours run from 7 to 11 and never reach noon.
 */
const hours = [7, 8, 9, 10, 11].map((value) => ({ value, label: `${value}:00 AM` }));

function Morning() {
  const [from, setFrom] = useState<number | null>(null);
  const [to, setTo] = useState<number | null>(null);
  // The empty end is marked only once the other is set: from 8 without to gives "Missing" for to,
  // while two empty ends give no error. The check is for truthiness, so an hour 0 would count as
  // empty; the list has none.
  const errors = { from: to && !from ? 'Missing' : '', to: from && !to ? 'Missing' : '' };
  return (
    <TimeRange
      label="MORNING"
      items={hours}
      fromValue={from}
      toValue={to}
      updateFromValue={setFrom}
      updateToValue={setTo}
      errors={errors}
    />
  );
}

/**
 * One shade carries an inventory status, which gives indicateOutOfStock something to work on.
 */
const shades = [
  { id: 1, text: 'Chestnut', image: '/site/pictures/swatch/chestnut-brown-5n.svg' },
  {
    id: 2,
    text: 'Rosewood',
    image: '/site/pictures/swatch/rosewood-5r.svg',
    inventory_status: 'backordered',
  },
  { id: 3, text: 'Honey Blonde', image: '/site/pictures/swatch/honey-blonde-7g.svg' },
  { id: 4, text: 'Onyx Black', image: '/site/pictures/swatch/onyx-black-1n.svg' },
];

/**
 * Keeps the chosen item itself and not its id, starting with the first shade. The line and the
 * grid are separate instances, each with its own choice.
 */
function Shades({ isHorizontal }: { isHorizontal: boolean }) {
  const [selected, setSelected] = useState(shades[0]);
  return (
    <VariantSelector
      indicateOutOfStock
      isHorizontal={isHorizontal}
      items={shades}
      selected={selected}
      onPress={setSelected}
    />
  );
}

/**
 * For samples that keep no state: the new value is dropped and the props stay as they were.
 */
const ignore = () => undefined;

export const Selection = () => (
  <>
    <Sample title="RadioButton: square, round, disabled, with children">
      <CheckBox label="Same as shipping address" />
      <CheckBox label={LONG} />
      <CheckBox circled label="One time purchase" />
      <CheckBox circled label={LONG} />
      <RadioButton disabled active={false} label="Not for this order" onValueChange={ignore} />
      <RadioButton active={false} label="Terms" onValueChange={ignore}>
        <Text type="P3_B">I accept the terms</Text>
      </RadioButton>
    </Sample>
    <Sample title="RadioButtonList">
      <Reasons />
    </Sample>
    <Sample title="PillMultiSelect">
      <Pills />
    </Sample>
    <Sample title="QuantitySelector: a choice, more than can be chosen, disabled">
      <QuantitySelector onChange={ignore} />
      <QuantitySelector defaultValue={6} onChange={ignore} />
      <QuantitySelector disabled onChange={ignore} />
    </Sample>
    <Sample title="VariantSelector: line, grid">
      <Shades isHorizontal />
      <Shades isHorizontal={false} />
    </Sample>
    <Sample title="Switch">
      <BiometricSwitch />
      <Switch isOn accessibilityLabel="Use rewards" onChange={ignore} />
    </Sample>
    <Sample title="TimeRange">
      <Morning />
    </Sample>
  </>
);
