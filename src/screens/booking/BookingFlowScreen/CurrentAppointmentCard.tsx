/*
 * Draws one appointment in a framed card: a badge on the edge, the service with its picture, and a
 * row with date and time. It keeps no state and fetches nothing, so the caller passes texts,
 * picture and loading flag. While loading, a loader in the same kind of frame stands in for the
 * whole content.
 */
import { StyleSheet, View } from 'react-native';

import { svgIcons } from '@/assets/svgIcons';
import { Badge } from '@/components/Badge';
import { FramedCard } from '@/components/Card';
import { Image } from '@/components/Image';
import { Loader } from '@/components/Loader';
import { Text } from '@/components/Text';
import { Colors, spacing } from '@/components/tokens';
import type { DateInput } from '@/text/dates';
import { formatDate } from '@/text/dates';

import { bookingStyles } from '../bookingStyles';

import { Thumbnail } from './Thumbnail';

interface CurrentAppointmentCardProps {
  serviceName?: string;
  serviceDescription?: string;
  serviceImage?: string;
  /**
   * Required, unlike the service fields, because the date row is drawn for every card that isn't
   * loading.
   */
  startDate: DateInput;
  /**
   * May be absent while no slot is chosen. The default of '' then lets toUpperCase run and leaves
   * the time blank.
   */
  startTime?: string;
  badgeLabel: string;
  isLoading?: boolean;
  grayOutView?: boolean;
}

/** An appointment under a badge that says which one it is. */
export function CurrentAppointmentCard({
  serviceName,
  serviceDescription,
  serviceImage,
  startDate,
  startTime = '',
  badgeLabel,
  isLoading = false,
  grayOutView = false,
}: CurrentAppointmentCardProps) {
  // Comes before any other content, so neither the badge nor the gray look shows until loading
  // ends.
  if (isLoading) {
    return (
      <FramedCard>
        <Loader />
      </FramedCard>
    );
  }
  return (
    <FramedCard propStyles={[styles.card, grayOutView && styles.grayedOut]}>
      <View style={styles.badge}>
        <Badge backgroundColor={Colors.ctaColor1}>
          <Text type="H3" color={Colors.uiColor1}>
            {badgeLabel}
          </Text>
        </Badge>
      </View>
      <View style={styles.service}>
        <Thumbnail uri={serviceImage} size={55} />
        <View style={bookingStyles.fill}>
          <Text type="P3_B" style={bookingStyles.upperCase}>
            {serviceName}
          </Text>
          <Text type="P2" color={Colors.textColor3}>
            {serviceDescription}
          </Text>
        </View>
      </View>
      <View style={styles.facts}>
        <Fact icon={svgIcons.SERVICE_DATE} text={formatDate(startDate, 'SERVICE_DATE_FORMAT')} />
        <Fact icon={svgIcons.SERVICE_TIME} text={startTime.toUpperCase()} />
      </View>
    </FramedCard>
  );
}

/**
 * One icon with its text. The caller formats the text first, so a time of '9:30 am' arrives here
 * as '9:30 AM'.
 */
const Fact = ({ icon, text }: { icon: string; text: string }) => (
  <View style={styles.fact}>
    <Image isLocalSvg source={icon} style={styles.icon} />
    <Text type="P3_B">{text}</Text>
  </View>
);

/**
 * The badge is taken out of the layout and lifted above the top edge by spacing.xs, so it takes no
 * room from the rows below. The facts wrap when date and time don't fit side by side.
 */
const styles = StyleSheet.create({
  card: { gap: spacing.sm },
  grayedOut: { opacity: 0.5 },
  badge: { position: 'absolute', top: -spacing.xs, right: spacing.sm },
  service: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  facts: { flexDirection: 'row', flexWrap: 'wrap', columnGap: spacing.xl },
  fact: { flexDirection: 'row', alignItems: 'center', gap: spacing['3xs'] },
  icon: { width: 18, height: 18, tintColor: Colors.ctaColor1 },
});
