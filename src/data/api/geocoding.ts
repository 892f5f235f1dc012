/*
 * Asks a geocoding service for a US zip code and returns the coordinates of the first result, with
 * lng renamed to long. An error status, a reply of another shape or a wait of more than 25 seconds
 * makes the promise reject.
 */
import { z } from 'zod';

import type { GeoLocation } from '@/data/records/salon';
import { localBackendAddress } from '@/platform/localBackend';
import { buildSettings } from '@/platform/settings';

const TIMEOUT_MS = 25_000;

const Place = z.object({ geometry: z.object({ location: z.object({ lat: z.number(), lng: z.number() }) }) });
/**
 * The tuple demands a first result, so an empty list fails here; further results may look like
 * anything.
 */
const Reply = z.object({ results: z.tuple([Place], z.unknown()) });

export const GoogleGeocodeService = {
  /** Fails for a zip code that nobody knows. Another party answers, so nothing of the session goes along. */
  async getCoordinatesByZipcode(zip: string): Promise<GeoLocation> {
    const host = buildSettings.GEOCODING_URL || localBackendAddress();
    const query = new URLSearchParams({ address: `${zip},US`, key: buildSettings.GOOGLE_MAPS_KEY });
    const patience = new AbortController();
    const timer = setTimeout(() => patience.abort(), TIMEOUT_MS);
    try {
      const response = await fetch(`${host}/maps/api/geocode/json?${query}`, {
        headers: { Accept: 'application/json' },
        credentials: 'omit',
        signal: patience.signal,
      });
      if (!response.ok) throw new Error(`The geocoder answered ${response.status}`);
      const { lat, lng } = Reply.parse(await response.json()).results[0].geometry.location;
      return { lat, long: lng };
    } finally {
      // Runs after a failure too. Until then the timer also covers reading the body, not just the
      // wait for the headers.
      clearTimeout(timer);
    }
  },
};
