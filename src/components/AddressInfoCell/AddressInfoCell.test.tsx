/*
 * Renders the cell with one fixed address and checks the line it writes when the second street is
 * missing, empty or filled in. The expected text stays in lower case, since the capitals come from
 * styling alone.
 */
import { render, screen } from '@testing-library/react-native';

import { AddressInfoCell } from './AddressInfoCell';

const address = {
  first_name: 'Ana',
  last_name: 'McCoy',
  street_1: '12 main street',
  city: 'austin',
  region: 'tx',
  post_code: '78701',
};

it.each([
  { street_2: undefined, line: '12 main street, austin, tx 78701' },
  { street_2: '', line: '12 main street, austin, tx 78701' },
  { street_2: 'apt 4', line: '12 main street apt 4, austin, tx 78701' },
])('writes the address with a second street of "$street_2"', ({ street_2, line }) => {
  render(<AddressInfoCell address={{ ...address, street_2 }} />);
  expect(screen.getByTestId('address-address')).toHaveTextContent(line);
});
