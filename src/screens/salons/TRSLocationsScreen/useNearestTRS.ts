/*
 * Finds the salon nearest to a zip code by geocoding it and taking the first salon listed for that
 * position. Submitting a code changes the query's key, which starts the search; an empty code
 * keeps it off.
 */
import { useQuery, useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';

import { GoogleGeocodeService } from '@/data/api/geocoding';
import { TressaryService } from '@/data/api/services';
import { NotFoundError } from '@/data/records/customer';

async function findNearest(zip: string) {
  const position = await GoogleGeocodeService.getCoordinatesByZipcode(zip);
  const [nearest] = await TressaryService.getClosestTressarys(position);
  if (!nearest) throw new NotFoundError();
  return nearest;
}

/** The salon nearest to the zip code that was submitted last. */
export function useNearestTRS() {
  const cache = useQueryClient();
  const [zip, setZip] = useState('');
  const queryKey = ['fetchNearestTRS', zip];
  const { data, error, isLoading } = useQuery({
    queryKey,
    queryFn: () => findNearest(zip),
    enabled: zip !== '',
    retry: false,
  });

  const fetchNearestTRS = (next: string) => {
    // The same code leaves the key as it is, so a reset has to start the search again.
    if (next === zip) return void cache.resetQueries({ queryKey });
    cache.removeQueries({ queryKey });
    setZip(next);
  };
  return { nearestTRS: data, isLoading, isEmpty: error instanceof NotFoundError, fetchNearestTRS };
}
