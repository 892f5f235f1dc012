import type { ServerSalon } from '@/data/records/salon';

import { GetClosestTressarysResponse, GetTressarysResponse } from './salonMappers';

const salon = {
  _id: 5,
  id: 9,
  name: 'Union Square',
  region_id: 1,
  shortAddress: '28 E 17th St',
  zip: '10003',
  coordinates: { lat: '40.7', lon: '-74' },
  distance: '2.40',
  thumb: 'salon.svg',
  neighborhood: null,
  regionId: null,
  phone: '555',
} as ServerSalon;

const shared = {
  _id: 5,
  id: 5,
  address: '28 E 17th St',
  zipcode: '10003',
  imageUrl: 'salon.svg',
  geolocation: { lat: 40.7, long: -74 },
};

it('maps a listed salon', () => {
  const mapped = GetTressarysResponse.mapTressaryResponse(salon);
  expect(mapped).toMatchObject({ ...shared, regionId: 1, distance: '2.40', phone: '555' });
  expect(mapped).not.toHaveProperty('shortAddress');
  const { _id, ...withoutId } = salon;
  expect(GetTressarysResponse.mapTressaryResponse(withoutId as ServerSalon)).toMatchObject({ _id: 9, id: 9 });
});

it('maps the salons nearby', () => {
  expect(GetClosestTressarysResponse.mapToTressarys({ tressarys: [salon] })).toEqual([
    { ...salon, ...shared, regionId: -1, distance: 2.4, neighborhood: '', phone: '' },
  ]);
});

it.each([null, undefined, 'text', 7, []])('takes %j for no salons', (answer) => {
  expect(GetTressarysResponse.mapGroupedByArea(answer)).toEqual({});
});
