import type { DropdownProps } from '@/components/Dropdown';
import { Dropdown } from '@/components/Dropdown';
import type { Region } from '@/data/api/operations/payment';
import { strings } from '@/text/strings';

const { state: label } = strings.ADD_ADDRESS;

type StateDropdownProps = Omit<DropdownProps<string>, 'items'> & { states: Region[] };

export function StateDropdown({ states, value, ...rest }: StateDropdownProps) {
  const codes = states.map(({ code }) => code);
  // A stored address and a zip code name their state even when the list didn't arrive.
  if (value && !codes.includes(value)) codes.push(value);
  return (
    <Dropdown
      halfSize
      items={codes.map((code) => ({ label: code, value: code }))}
      value={value}
      label={value ? label : ''}
      placeholder={{ label }}
      accessibilityLabel={label}
      {...rest}
    />
  );
}
