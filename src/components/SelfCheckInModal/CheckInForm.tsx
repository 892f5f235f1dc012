import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { images } from '@/assets/images';
import { Card } from '@/components/Card';
import { Image } from '@/components/Image';
import { Text } from '@/components/Text';
import { borderRadius, Colors, spacing } from '@/components/tokens';
import type { Reservation } from '@/data/records/appointment';
import { appointmentDetailFormatter } from '@/text/dates';
import { strings } from '@/text/strings';

import { SelfCheckInModalInfoContent } from './SelfCheckInModalInfoContent';

const texts = strings.SELF_CHECK_IN_MODAL;

/** The appointment to confirm. */
export function CheckInForm({ reservation }: { reservation: Reservation }) {
  const { date, startTime, location, appointment } = reservation;
  const picture = appointment?.serviceImage ? { uri: appointment.serviceImage } : images.PLACEHOLDERS.service;
  return (
    <>
      <SelfCheckInModalInfoContent
        iconSource={picture}
        iconStyle={styles.rounded}
        isLocalSvg={false}
        title={texts.title}
        subtitle={texts.subtitle}
      />
      <Card style={styles.card}>
        <Section heading={texts.dateAndtime} isFirst>
          <Text type="P1_B">{appointmentDetailFormatter(date)}</Text>
          {!!startTime && <Text type="P3">{startTime.toUpperCase()}</Text>}
        </Section>
        <Section heading={texts.location}>
          <Text type="P1_B">{location?.name}</Text>
          <Text type="P3">{location?.address}</Text>
        </Section>
        <Section heading={texts.service}>
          <View style={styles.service}>
            <Image source={picture} style={[styles.thumb, styles.rounded]} />
            <Text type="P1_B" style={styles.serviceName}>
              {appointment?.serviceName}
            </Text>
          </View>
        </Section>
      </Card>
    </>
  );
}

function Section({ heading, isFirst, children }: PropsWithChildren<{ heading: string; isFirst?: boolean }>) {
  return (
    <View style={[styles.section, !isFirst && styles.ruled]}>
      <Text type="H3" color={Colors.textColor3} style={styles.heading}>
        {heading}
      </Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { width: '98%', alignSelf: 'center', marginTop: spacing.xl, paddingVertical: spacing['4xs'] },
  section: { paddingVertical: spacing.md },
  ruled: { borderTopWidth: 1, borderColor: Colors.uiColor5 },
  heading: { marginBottom: spacing['3xs'] },
  service: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  serviceName: { flex: 1 },
  thumb: { width: 46, height: 46 },
  rounded: { borderRadius: borderRadius.sm },
});
