/*
 * Draws one salon as a card with its tags, services, address and buttons. The buttons depend on
 * the salon and on the caller together: the actions appear only if the salon takes bookings and
 * there is at least one action. Otherwise a single button leads to the details through onPress.
 * Whichever button is pressed, its handler receives the salon.
 */
import { startOfToday } from 'date-fns';
import { StyleSheet, View } from 'react-native';

import { Badge } from '@/components/Badge';
import { Button } from '@/components/Button';
import { Card } from '@/components/Card';
import { PropertyCheck } from '@/components/PropertyCheck';
import { Text } from '@/components/Text';
import { Colors, spacing } from '@/components/tokens';
import type { ListedSalon } from '@/data/records/salon';
import { takesBookings } from '@/data/selectors/salon';
import { formatDate, readDate } from '@/text/dates';
import { strings } from '@/text/strings';

/**
 * Everything but onPress is passed on to the button unchanged. The title is also the button's
 * React key, so titles in one list must differ.
 */
export interface SalonAction {
  title: string;
  accessibilityLabel?: string;
  accessibilityHint: string;
  testID?: string;
  onPress: (salon: ListedSalon) => void;
}

interface TressaryItemProps {
  item: ListedSalon;
  /**
   * The order matters: of several actions, the first is drawn as the secondary one.
   */
  actions: SalonAction[];
  /** Shows the details, which is all that a salon without bookings offers. */
  onPress: (salon: ListedSalon) => void;
}

const texts = strings.EXPLORE_TRESSARYS_SCREEN;

/**
 * The texts also serve as React keys of the badges, so no two tags of a salon may read the same.
 */
function tagsOf({ openingDate, isMiniBar }: ListedSalon) {
  // Compares with the start of today, so a salon that opens today still has the tag, and one that
  // opened yesterday doesn't.
  const opening =
    readDate(openingDate) >= startOfToday() &&
    strings.formatString(texts.openingTag, formatDate(openingDate, 'MEMBERSHIP_SHIPMENT_FORMAT'));
  // The opening tag stands first. An empty list leaves out the whole row of badges.
  return [opening, isMiniBar && texts.miniBarTag].filter((tag) => tag !== false);
}

export function TressaryItem({ item, actions, onPress }: TressaryItemProps) {
  const { neighborhood, isMiniBar, shortAddress, address1, city, state } = item;
  const label = strings.formatString(texts.tressaryAccessibility, neighborhood ?? '');
  // An empty short address counts as none too, which "??" would let through. The full one then
  // reads "address1, city, state".
  const address = shortAddress || `${address1}, ${city}, ${state}`;
  const addressLabel = strings.formatString(texts.addressAccLabel, address);
  const tags = tagsOf(item);

  // The services check is off for a mini bar, while the other two are on for every salon. A lone
  // action is drawn as the main button; with two, both get a border and the first is secondary.
  // Their handler is renamed to act because onPress already means showing the details here.
  return (
    <View role="group" accessibilityLabel={label} accessibilityHint={label}>
      <Card noShadow borderColor={Colors.uiColor5} style={styles.card}>
        <Text type="H2">{neighborhood?.toUpperCase()}</Text>
        {tags.length > 0 && (
          <View style={[styles.row, styles.tags]}>
            {tags.map((tag) => (
              <Badge key={tag} backgroundColor={Colors.uiColor12}>
                <Text type="P2_B" color={Colors.ctaColor2}>
                  {tag}
                </Text>
              </Badge>
            ))}
          </View>
        )}
        <View style={[styles.row, styles.checks]}>
          <PropertyCheck trimMargins text={texts.checkServices} checked={!isMiniBar} />
          <PropertyCheck trimMargins text={texts.checkColorConsultation} checked />
          <PropertyCheck trimMargins text={texts.checkRetail} checked />
        </View>
        <Text accessibilityLabel={addressLabel} accessibilityHint={addressLabel}>
          {address}
        </Text>
        {!takesBookings(item) || !actions.length ? (
          <Button
            large
            secondary
            title={texts.viewDetails}
            accessibilityHint={texts.viewDetailsHint}
            onPress={() => onPress(item)}
          />
        ) : (
          actions.map(({ onPress: act, ...action }, index) => (
            <Button
              key={action.title}
              {...action}
              large
              secondary={actions.length > 1 && index === 0}
              style={actions.length > 1 && styles.oneOfSeveral}
              onPress={() => act(item)}
            />
          ))
        )}
      </Card>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: spacing.sm, padding: spacing.lg, marginBottom: spacing.lg },
  row: { flexDirection: 'row', flexWrap: 'wrap' },
  checks: { columnGap: spacing['3xs'] },
  tags: { gap: spacing['2xs'] },
  oneOfSeveral: { borderWidth: 1, borderColor: Colors.ctaColor1 },
});
