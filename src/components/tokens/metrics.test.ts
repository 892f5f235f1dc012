/*
 * Loads the metrics afresh for several window sizes and compares what they derive. This is needed
 * because the module reads the window only once, on import.
 */
import { Dimensions } from 'react-native';

/** The metrics of an iPhone with that window. */
function metricsOf(width: number, height: number) {
  // Must come first: the spy then sits on the same new copy of react-native that the metrics
  // import afterwards.
  jest.resetModules();
  const { Dimensions: fresh } = jest.requireActual<{ Dimensions: typeof Dimensions }>('react-native');
  jest.spyOn(fresh, 'get').mockReturnValue({ width, height, scale: 2, fontScale: 1 });
  return jest.requireActual<typeof import('./metrics')>('./metrics');
}

// Heights of 600 and 599 lie on either side of the limit for small devices, where texts stop
// growing.
it.each([
  { width: 375, height: 812, STATUS_BAR_HEIGHT: 44, BOTTOM_SPACE_HEIGHT: 34, MAX_FONT_SCALING: 1.2 },
  { width: 390, height: 844, STATUS_BAR_HEIGHT: 20, BOTTOM_SPACE_HEIGHT: 0, MAX_FONT_SCALING: 1.2 },
  { width: 320, height: 600, STATUS_BAR_HEIGHT: 20, BOTTOM_SPACE_HEIGHT: 0, MAX_FONT_SCALING: 1.2 },
  { width: 320, height: 599, STATUS_BAR_HEIGHT: 20, BOTTOM_SPACE_HEIGHT: 0, MAX_FONT_SCALING: 1 },
])('fits a window of $width × $height', ({ width, height, ...expected }) => {
  expect(metricsOf(width, height)).toMatchObject({ ...expected, INPUT_WIDTH: width - 32 });
});
