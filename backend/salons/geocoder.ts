import { Hono } from 'hono';

/** Stands in for the service that finds the place of an address; it knows zip codes of the United States. */
export const geocoder = new Hono().get('/api/geocode/json', async (context) => {
  const [, zip] = context.req.query('address')?.match(/^(\d{5}),US$/) ?? [];
  // Its table is large, and most runs never ask.
  const { lookup } = (await import('zipcodes')).default;
  const place = zip && lookup(zip);
  if (!place) return context.json({ results: [], status: 'ZERO_RESULTS' });
  const location = { lat: place.latitude, lng: place.longitude };
  return context.json({ results: [{ geometry: { location } }], status: 'OK' });
});
