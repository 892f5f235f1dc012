/*
 * Checks how an offset of the cards becomes a region of the map and a prominence of each pin,
 * above all at the ends of the list, where the last salon leads to the first.
 */
import { prominenceAt, regionAt } from './carouselOffset';

const NEAR = [
  { lat: 40.7, long: -74 },
  { lat: 40.8, long: -73.9 },
  { lat: 40.6, long: -73.8 },
];

// Offset 2.5 lies halfway from the third salon back to the first. Values outside 0 to 3 are held
// at those ends, and both mean the first salon.
it.each([
  { offset: 1, middle: [40.8, -73.9] },
  { offset: 0.5, middle: [40.75, -73.95] },
  { offset: 2.5, middle: [40.65, -73.9] },
  { offset: -0.2, middle: [40.7, -74] },
  { offset: 3.2, middle: [40.7, -74] },
])('centres the map on $middle at offset $offset, at its usual span', ({ offset, middle }) => {
  expect(regionAt(offset, NEAR)).toMatchObject({
    latitude: expect.closeTo(middle[0]!),
    longitude: expect.closeTo(middle[1]!),
    longitudeDelta: expect.closeTo(0.58),
  });
});

it('stays on a single salon, and names no region without any', () => {
  expect(regionAt(0.4, NEAR.slice(0, 1))).toMatchObject({ latitude: 40.7, longitude: -74 });
  expect(regionAt(0, [])).toBeUndefined();
});

// At 0.75 the nearer salon is about 4.05 degrees away, so the span grows to about 6.1 and its
// western edge reaches -81.7.
it('keeps the coast in sight on the way to Florida', () => {
  const way = [NEAR[0]!, { lat: 25.75, long: -80.26 }];
  const { latitude, longitude, longitudeDelta } = regionAt(0.75, way)!;
  const daytonaBeach = { lat: 29.2, long: -81 };
  expect(latitude).toBeCloseTo(daytonaBeach.lat, -0.5);
  expect(longitude - longitudeDelta / 2).toBeLessThan(daytonaBeach.long);
  expect(regionAt(1, way)!.longitudeDelta).toBeCloseTo(0.58);
});

it.each([
  { offset: 1, pins: [0, 1, 0] },
  { offset: 0.25, pins: [0.75, 0.25, 0] },
  { offset: 2.75, pins: [0.75, 0, 0.25] },
  { offset: 0, pins: [1] },
])('raises the pins by $pins at offset $offset', ({ offset, pins }) => {
  expect(pins.map((_, index) => prominenceAt(offset, index, pins.length))).toEqual(pins);
});
