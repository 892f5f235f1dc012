/*
 * Shows a region as a header with its number of salons and, while it is open, a card for each of
 * them. Whether it is open is known only to this component.
 */
import { useState } from 'react';

import { SectionHeader } from '@/components/SectionHeader';
import type { ListedSalon } from '@/data/records/salon';
import type { SalonSection } from '@/data/selectors/salon';

import type { SalonAction } from './TressaryItem';
import { TressaryItem } from './TressaryItem';
import { startsOpen } from './sections';

interface TressaryListItemProps {
  item: SalonSection;
  /**
   * Called for each salon whenever the open region renders.
   */
  actions: (salon: ListedSalon) => SalonAction[];
  onPress: (salon: ListedSalon) => void;
}

/** A region, which opens to its salons. */
export function TressaryListItem({ item, actions, onPress }: TressaryListItemProps) {
  const { title, data } = item;
  // The starting value counts for the first render only; if the section's salons change later, the
  // region stays as the customer left it.
  const [isOpen, setOpen] = useState(startsOpen(item));
  return (
    <>
      <SectionHeader
        title={`${title} (${data.length})`}
        collapsed={!isOpen}
        testID={`${title.toLowerCase()}-section`}
        onPress={() => setOpen(!isOpen)}
      />
      {isOpen &&
        data.map((salon) => (
          <TressaryItem key={salon._id} item={salon} actions={actions(salon)} onPress={onPress} />
        ))}
    </>
  );
}
