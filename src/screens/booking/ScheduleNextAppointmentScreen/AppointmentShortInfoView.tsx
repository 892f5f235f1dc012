/*
 * Shows one booked visit in a box: its day and time, then the salon with a link to the map, then a
 * link to call it. The place depends on the salon's name and the call on its phone number, so a
 * visit without a salon shows day and time alone. Both links hand over to the platform helpers for
 * maps and phone calls.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { BoxView } from '@/components/BoxView';
import { Text } from '@/components/Text';
import { TextButton } from '@/components/TextButton';
import { Colors, spacing } from '@/components/tokens';
import type { BookedVisit } from '@/data/records/booking';
import { openNativeMap } from '@/platform/nativeMap';
import { openPhone } from '@/platform/phone';
import { formatDate } from '@/text/dates';
import { strings } from '@/text/strings';

import { bookingStyles } from '../bookingStyles';

const texts = strings.SCHEDULE_NEXT_APPOINTMENT_SCREEN.successView;

/** When and where, as far as the answer told. */
export function AppointmentShortInfoView({
  title,
  appointment: { date, startTime, trs },
}: {
  title: string;
  appointment: BookedVisit;
}) {
  // A missing salon becomes an empty object, which leaves all four undefined. The `!!` tests below
  // turn an empty string into false, because React Native does not accept bare text outside a
  // `Text`.
  const { name, shortAddress, coordinates, phone } = trs ?? {};
  return (
    <BoxView>
      <View style={styles.sections}>
        <SectionView title={title}>
          <View style={styles.when}>
            <View style={bookingStyles.fill}>
              <Text>{formatDate(date, 'FULL_DAY_FORMAT')}</Text>
              <Text>{formatDate(date, 'FULL_MONTH_DAY_FORMAT')}</Text>
            </View>
            <View style={styles.divider} />
            <Text style={bookingStyles.fill}>{startTime}</Text>
          </View>
        </SectionView>
        {!!name && (
          <SectionView title={texts.location}>
            <Text>{name}</Text>
            {!!shortAddress && <Text>{shortAddress}</Text>}
            <Link text={texts.getDirections} onTap={() => openNativeMap({ name, coordinates })} />
          </SectionView>
        )}
        {!!phone && (
          <SectionView title={texts.help}>
            <Link text={texts.callUs} onTap={() => openPhone(phone)} />
          </SectionView>
        )}
      </View>
    </BoxView>
  );
}

const SectionView = ({ title, children }: PropsWithChildren<{ title: string }>) => (
  <View>
    <Text type="P1_B" role="heading" style={bookingStyles.upperCase}>
      {title}
    </Text>
    {children}
  </View>
);

/**
 * The wrapper sits at the start of the line and is only as wide as its text, so the rest of the
 * row does not react to taps.
 */
const Link = (button: { text: string; onTap: () => void }) => (
  <View style={styles.link}>
    <TextButton {...button} />
  </View>
);

/**
 * The divider needs no height: in a row, children stretch to the tallest one, here the two lines
 * of the date.
 */
const styles = StyleSheet.create({
  sections: { gap: spacing.xl },
  when: { flexDirection: 'row', gap: spacing.lg, marginTop: spacing['4xs'] },
  divider: { width: 1, backgroundColor: Colors.uiColor5 },
  link: { alignSelf: 'flex-start', marginTop: spacing['2xs'] },
});
