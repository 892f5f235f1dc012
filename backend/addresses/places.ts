/**
 * Looks up the city and state for a US zip code by comparing its first digits with an ordered
 * table, and lists the state codes, DC among them.
 */
export const REGIONS = (
  'AL AK AZ AR CA CO CT DC DE FL GA HI ID IL IN IA KS KY LA ME MD MA MI MN MS MO MT NE NV NH NJ NM NY NC ND OH OK OR ' +
  'PA RI SC SD TN TX UT VT VA WA WV WI WY'
).split(' ');

/** By the first digits of a zip code, the most exact first. */
const CITIES: [digits: string, city: string, state: string][] = [
  ['100', 'New York', 'NY'],
  ['112', 'Brooklyn', 'NY'],
  ['191', 'Philadelphia', 'PA'],
  ['331', 'Miami', 'FL'],
  ['334', 'Boca Raton', 'FL'],
  ['606', 'Chicago', 'IL'],
  ['941', 'San Francisco', 'CA'],
  ['981', 'Seattle', 'WA'],
  ['0', 'Boston', 'MA'],
  ['1', 'New York', 'NY'],
  ['2', 'Washington', 'DC'],
  ['3', 'Atlanta', 'GA'],
  ['4', 'Columbus', 'OH'],
  ['5', 'Minneapolis', 'MN'],
  ['6', 'St. Louis', 'MO'],
  ['7', 'Dallas', 'TX'],
  ['8', 'Denver', 'CO'],
  ['9', 'Los Angeles', 'CA'],
];

export function cityOf(zip: string) {
  // Five digits with an optional four-digit suffix pass; other input, and codes from 000, give
  // undefined.
  if (!/^\d{5}(-\d{4})?$/.test(zip) || zip.startsWith('000')) return undefined;
  // A row for each single digit closes the table, so find succeeds: 33101 stops at 331, Miami,
  // while 30301 falls through to 3, Atlanta.
  const [, city, state] = CITIES.find(([digits]) => zip.startsWith(digits))!;
  return { city, state };
}
