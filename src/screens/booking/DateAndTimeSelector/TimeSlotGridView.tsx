/*
 * Lays out the free times in two columns and cuts a long list to its first rows until the user
 * asks for more. The selected slot comes from the host and is found again by its slotNum, while
 * the expansion is state here. A tap on another slot goes up through onTap, and the new selection
 * returns as a prop.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { Grid } from '@/components/Grid';
import { Text } from '@/components/Text';
import { TextButton } from '@/components/TextButton';
import { borderRadius, Colors, containerStyles, spacing } from '@/components/tokens';
import type { TimeSlot } from '@/data/records/salon';
import { toggledBySpace } from '@/platform/spaceKey';
import { strings } from '@/text/strings';

import { bookingStyles } from '../bookingStyles';

import { Star } from './Star';

const COLUMNS = 2;
/**
 * With two columns this shows at most ten times before the cut.
 */
const FIRST_ROWS = 5;
const CELL_HEIGHT = 45;
const GAP = { column: spacing['2xs'], row: spacing['2xs'] };

interface TimeSlotGridViewProps {
  timeSlots: TimeSlot[];
  selectedTimeSlot: TimeSlot | null;
  /** Not called for the slot that is chosen already. */
  onTap: (slot: TimeSlot) => void;
}

export function TimeSlotGridView({ timeSlots, selectedTimeSlot, onTap }: TimeSlotGridViewProps) {
  // With no slot selected, or one that isn't in the list, this is -1, which equals no cell's index
  // and leaves the list cut. The expansion below is decided at mount: index 9 still fits into the
  // first ten, index 10 opens the full list.
  const chosen = timeSlots.findIndex(({ slotNum }) => slotNum === selectedTimeSlot?.slotNum);
  // Who comes back to a late time must see it.
  const [isExpanded, setExpanded] = useState(chosen >= FIRST_ROWS * COLUMNS);
  // Rounded up so that an odd last slot gets its row: 13 slots make 7 rows, of which 5 show while
  // cut.
  const rows = Math.ceil(timeSlots.length / COLUMNS);
  const isCut = !isExpanded && rows > FIRST_ROWS;

  return (
    <View style={styles.times}>
      <Grid
        columns={COLUMNS}
        rows={isCut ? FIRST_ROWS : rows}
        cellHeight={CELL_HEIGHT}
        gap={GAP}
        renderGridCell={({ row, column }) => {
          // Slots run row by row: row 2, column 1 is index 5. With an odd count the last index
          // lies past the end, and that cell stays empty.
          const index = row * COLUMNS + column;
          const slot = timeSlots[index];
          return (
            slot && (
              <TimeSlotCell
                slot={slot}
                isSelected={index === chosen}
                onTap={() => index !== chosen && onTap(slot)}
              />
            )
          );
        }}
      />
      {isCut && (
        <View style={styles.more}>
          <TextButton text={strings.DATE_AND_TIME_SELECTOR.seeMoreTimes} onTap={() => setExpanded(true)} />
        </View>
      )}
    </View>
  );
}

/**
 * The Pressable and the space key share one handler, so the caller's check against tapping the
 * selected slot covers both.
 */
const TimeSlotCell = ({
  slot,
  isSelected,
  onTap,
}: {
  slot: TimeSlot;
  isSelected: boolean;
  onTap: () => void;
}) => (
  <Pressable
    role="radio"
    aria-checked={isSelected}
    onPress={onTap}
    {...toggledBySpace(onTap)}
    style={[styles.cell, isSelected && bookingStyles.selected]}
  >
    <Text>{slot.time}</Text>
    {slot.isVariablePricingAvailable && <Star style={styles.star} />}
  </Pressable>
);

const styles = StyleSheet.create({
  times: { gap: spacing.lg },
  more: { alignItems: 'center' },
  cell: {
    ...containerStyles.centerContainer,
    flex: 1,
    borderWidth: 1,
    borderColor: Colors.uiColor8,
    borderRadius: borderRadius.sm,
  },
  star: { position: 'absolute', top: spacing['3xs'], right: spacing['3xs'] },
});
