import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button';
import { Card } from '@/components/Card';
import { Image } from '@/components/Image';
import { ListTile } from '@/components/ListTile';
import { ScreenSection } from '@/components/ScreenSection';
import { Separator } from '@/components/Separator';
import { Text } from '@/components/Text';
import { Colors, spacing, textStyles } from '@/components/tokens';
import type { ReadyForRefreshTRSService, SectionData } from '@/data/records/dashboard';
import { isTRSDefault } from '@/data/records/dashboard';
import type { AnalyticsEvent } from '@/integrations/analytics';
import { useAnalytics } from '@/integrations/analytics';
import { useRebookAppointment } from '@/navigation/useRebookAppointment';
import { strings } from '@/text/strings';

const texts = strings.DASHBOARD_READY_FOR_REFRESH_SECTION;
const MOST_TILES = 4;

const EVENTS = new Map<string, AnalyticsEvent>([
  ['tss_roots_only', 'RFR_ROOTS'],
  ['tss_roots_gloss', 'RFR_ROOTS_GLOSS'],
  ['tss_all_over', 'RFR_ALL_OVER_COLOR'],
  ['tss_full', 'RFR_HIGHLIGHTS'],
]);

function weeksAgo(days: number) {
  const weeks = Math.max(Math.trunc(days / 7), 1);
  return strings.formatString(weeks > 1 ? texts.weeksAgo : texts.weekAgo, weeks);
}

function subtitleOf(service: ReadyForRefreshTRSService) {
  const { subtitle, subtitleWithVariant, subtitleWithVariants } = texts.serviceTile;
  if (isTRSDefault(service)) return strings.formatString(subtitle, service.totalTimeRequired, service.price);
  const count = service.variantCodes.length;
  return strings.formatString(count > 1 ? subtitleWithVariants : subtitleWithVariant, count);
}

/** Short ways to the next visit at the salon of the last one. */
export function ReadyForRefreshSection({ data }: { data: SectionData<'ready-for-refresh'> }) {
  const { trs, daysSinceLastAppointment, addOnTreatments } = data;
  const { trackEvent } = useAnalytics();
  const { goToDateLocation, goToServiceStep } = useRebookAppointment();

  const book = (service: ReadyForRefreshTRSService) => {
    const eventName = EVENTS.get(service.code);
    if (eventName) trackEvent({ eventName });
    if (isTRSDefault(service))
      goToDateLocation({ locationId: trs._id, serviceId: service._id, addOnTreatments });
    else goToServiceStep(trs._id);
  };

  return (
    <ScreenSection
      title={texts.title}
      subtitle={strings.formatString(texts.subtitle, weeksAgo(daysSinceLastAppointment))}
    >
      <Card style={styles.card}>
        <Text type="H2" style={styles.salon}>
          {trs?.name}
        </Text>
        <Text type="P2" color={Colors.textColor4}>
          {trs?.shortAddress}
        </Text>
        <View style={styles.rule}>
          <Separator text={texts.servicesTitle} textStyle={styles.ruleText} />
        </View>
        {trs?.servicesOffered.slice(0, MOST_TILES).map((service, index) => (
          <ListTile
            key={service.code}
            isEmphasized
            leading={<Image source={{ uri: service.image }} resizeMode="cover" style={styles.picture} />}
            title={service.name}
            subtitle={subtitleOf(service)}
            hideTopDivider={index === 0}
            onTap={() => book(service)}
          />
        ))}
        <Button
          large
          secondary
          title={texts.ctaButton}
          onPress={() => {
            trackEvent({ eventName: 'RFR_ALL_SERVICES' });
            goToServiceStep(trs?._id);
          }}
        />
      </Card>
    </ScreenSection>
  );
}

const styles = StyleSheet.create({
  card: { padding: spacing.xl },
  salon: { marginBottom: spacing['4xs'], textTransform: 'uppercase' },
  rule: { flexDirection: 'row', marginTop: spacing.xl },
  ruleText: { ...textStyles.H3, textTransform: 'uppercase' },
  picture: { width: 42, height: 42, borderRadius: 21 },
});
