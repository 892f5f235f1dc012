import { getMonthDaysSections } from './monthGrids';

it('counts months across the end of a year', () => {
  const sections = getMonthDaysSections(new Date(2026, 11, 20), new Date(2027, 2, 1));
  expect(sections.map(({ title }) => title)).toEqual([
    'December 2026',
    'January 2027',
    'February 2027',
    'March 2027',
  ]);
});

it.each([
  { month: new Date(2026, 1, 10), weeks: 4, firstColumn: 0, lastDay: 28 },
  { month: new Date(2026, 11, 10), weeks: 5, firstColumn: 2, lastDay: 31 },
  { month: new Date(2027, 0, 10), weeks: 6, firstColumn: 5, lastDay: 31 },
])('lays a month out in $weeks weeks from column $firstColumn', ({ month, weeks, firstColumn, lastDay }) => {
  const grid = getMonthDaysSections(month, month)[0]!.data[0]!;
  expect(grid).toHaveLength(weeks);
  expect(grid[0]!.findIndex((day) => day?.getDate() === 1)).toBe(firstColumn);
  expect(grid.flat().at(-1)?.getDate()).toBe(lastDay);
});
