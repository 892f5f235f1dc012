/*
 * Draws a strip of salon visits that scrolls sideways, each with its before and after photos and a
 * button to book it again. The list writes the heading with the count and gives each visit to a
 * `MyBackiesItem`, which passes the visit's salon, service and add-ons on to the booking. An empty
 * list would still get its heading with "(0)", so the caller has to leave the component out in
 * that case.
 */
import { FlatList, StyleSheet, View } from 'react-native';

import { BackiePhoto } from '@/components/BackiePhoto';
import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { testIds } from '@/components/testIds';
import { spacing } from '@/components/tokens';
import type { CustomerBackies } from '@/data/records/customer';
import { useRebookAppointment } from '@/navigation/useRebookAppointment';
import { strings } from '@/text/strings';

const texts = strings.MY_BACKIES;
const ids = testIds.BACKIES;

/** The photos of the customer's salon visits. */
export const MyBackiesList = ({ list }: { list: CustomerBackies[] }) => (
  <View testID={ids.component}>
    <Text type="H2" role="heading" testID={ids.title} style={styles.title}>
      {`${texts.title} (${list.length})`}
    </Text>
    <FlatList
      horizontal
      data={list}
      testID={ids.list}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.list}
      renderItem={({ item, index }) => <MyBackiesItem item={item} testID={`${index}-${ids.item}`} />}
    />
  </View>
);

/**
 * A component of its own because it calls a hook, which a plain `renderItem` function may not do.
 * Its `testID` begins with the position in the list, so it changes if the order does.
 */
function MyBackiesItem({ item, testID }: { item: CustomerBackies; testID: string }) {
  const { goToDateLocation } = useRebookAppointment();
  const { before, after, service, location, addOnTreatments } = item;
  // The button below has the same test id in each card, so a test that wants a certain visit has
  // to search inside the card's own `testID`.
  return (
    <View testID={testID} style={styles.item}>
      <View style={styles.photos}>
        <BackiePhoto source={{ uri: before }} text={texts.before} style={styles.photo} />
        <BackiePhoto source={{ uri: after }} text={texts.after} style={styles.photo} />
      </View>
      <Text type="H3" style={styles.name}>
        {service.name}
      </Text>
      <Text type="H3" style={[styles.name, styles.salon]}>
        {location.name}
      </Text>
      <Button
        large
        secondary
        title={texts.bookAgainButton}
        textType="P2_B"
        accessibilityLabel={texts.bookAgainButton}
        accessibilityHint={texts.bookAgainButton}
        testID={testIds.APPOINTMENT_WIDGET.bookAgainButton}
        onPress={() =>
          goToDateLocation({ locationId: location._id, serviceId: service._id, addOnTreatments })
        }
      />
    </View>
  );
}

/**
 * An item is just wide enough for its two photos: 222 less twice 110 leaves 2 between them, which
 * `space-between` puts in the middle. Whoever changes one width has to change the other.
 */
const styles = StyleSheet.create({
  title: { marginTop: spacing.lg, marginHorizontal: spacing.lg },
  list: { gap: spacing.lg, padding: spacing.lg },
  item: { width: 222, gap: spacing['2xs'] },
  photos: { flexDirection: 'row', justifyContent: 'space-between' },
  photo: { width: 110, height: 200 },
  name: { textTransform: 'uppercase' },
  /** Keeps the buttons in line, however long the names are. */
  salon: { flexGrow: 1, marginBottom: spacing['2xs'] },
});
