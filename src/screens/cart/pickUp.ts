/*
 * Tells whether a location can be offered for pick-up, and words its name together with its
 * distance.
 */
import type { PickUpLocation } from '@/data/records/shop';
import { strings } from '@/text/strings';

export const isAvailable = ({ enableBOPIS, inStock }: PickUpLocation) => Boolean(enableBOPIS && inStock);

export const nameWithDistance = ({ name, distance }: PickUpLocation) =>
  strings.formatString(strings.BOPIS_SCREEN.nameWithDistance, name, distance);
