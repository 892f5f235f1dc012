import { useState } from 'react';
import { useSelector } from 'react-redux';

import { bundleProductMapsSelector } from '@/data/selectors/shop';

import { DEFAULT_SELECTION, walkBundle } from './tonelyx';

/** The steps of the bundle and the product that they lead to; nothing until the map of its products is there. */
export function useBundle(isBundle: boolean) {
  const { tonelyx: map } = useSelector(bundleProductMapsSelector);
  const [wanted, setWanted] = useState(DEFAULT_SELECTION);
  if (!isBundle || !map) return undefined;

  const walk = walkBundle(map, wanted);
  const select = (index: number, value: string) =>
    setWanted(
      walkBundle(
        map,
        walk.selection.map((held, place) => (place === index ? value : held)),
      ).selection,
    );
  return { ...walk, select, selectAll: setWanted };
}

export type Bundle = NonNullable<ReturnType<typeof useBundle>>;
