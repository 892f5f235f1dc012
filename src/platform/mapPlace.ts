export interface MapPlace {
  name: string;
  /** As the back end sends them, or as numbers. */
  coordinates?: { lat: string | number; lon: string | number } | null;
}

/** "40.7,-74", or nothing unless both are numbers. */
export function positionText(coordinates: MapPlace['coordinates']) {
  const degrees = [coordinates?.lat, coordinates?.lon].map((value) => parseFloat(String(value)));
  return degrees.every(Number.isFinite) ? degrees.join(',') : '';
}
