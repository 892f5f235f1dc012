import { render, screen } from '@testing-library/react-native';

import { Text } from '@/components/Text';

import { Grid } from './Grid';

it.each([
  { gap: undefined, height: 270 },
  { gap: { column: 0, row: 8 }, height: 310 },
])('is $height high with a gap of $gap', ({ gap, height }) => {
  render(<Grid columns={7} rows={6} cellHeight={45} gap={gap} renderGridCell={() => null} />);
  expect(screen.toJSON()).toMatchObject({ props: { style: { height } } });
});

it('draws its cells row by row', () => {
  render(
    <Grid
      columns={2}
      rows={2}
      cellHeight={10}
      renderGridCell={({ column, row }) => <Text>{`${row}${column}`}</Text>}
    />,
  );
  expect(screen.getAllByText(/\d/).map((cell) => cell.props.children)).toEqual(['00', '01', '10', '11']);
});
