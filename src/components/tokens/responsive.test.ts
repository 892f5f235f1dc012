/*
 * Checks both pickers on either side of each breakpoint, loading them anew for each row.
 */
import type * as Responsive from './responsive';

const sizes = { sm: 'sm', md: 'md', lg: 'lg' };

it.each([
  [320, 735, 'sm', 'sm'],
  [321, 736, 'md', 'md'],
  [414, 895, 'md', 'md'],
  [415, 896, 'lg', 'lg'],
])('sorts a window of %i by %i points', (width, height, byWidth, byHeight) => {
  jest.isolateModules(() => {
    // Unlike jest.mock, doMock isn't hoisted, so it can use the row's numbers; it has to precede
    // the import.
    jest.doMock('./metrics', () => ({ SCREEN_WIDTH: width, SCREEN_HEIGHT: height }));
    const { responsiveValue, responsiveValueByHeight } =
      jest.requireActual<typeof Responsive>('./responsive');
    expect([responsiveValue(sizes), responsiveValueByHeight(sizes)]).toEqual([byWidth, byHeight]);
  });
});
