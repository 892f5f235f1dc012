import { StyleSheet, View } from 'react-native';
import { z } from 'zod';

import { svgIcons } from '@/assets/svgIcons';
import { Badge } from '@/components/Badge';
import { Button } from '@/components/Button';
import { Card } from '@/components/Card';
import { Image } from '@/components/Image';
import { Text } from '@/components/Text';
import { visitUsTestIds } from '@/components/testIds';
import { ColorAlpha, Colors, spacing } from '@/components/tokens';
import type { SectionData } from '@/data/records/dashboard';
import { useAnalytics } from '@/integrations/analytics';
import { useDYChoice, VisitUsSelectors } from '@/integrations/personalisation';
import { go } from '@/navigation/go';
import { SUBSCRIPTION_SCREEN } from '@/navigation/routes';
import { useNavigations } from '@/navigation/useNavigations';
import { strings } from '@/text/strings';

const texts = strings.VISIT_US_MEMBERSHIP_SECTION;
const ids = visitUsTestIds.MEMBERSHIP_SECTION;

const TYPES = {
  'not-a-trs-member': {
    ...texts.notAMemberPvPlusPro,
    subtitle: texts.pvProPlusCardSubtitle,
    color: Colors.ctaColor1,
    eventName: 'VISIT_US_MEMBERSHIP_LANDING_TAP',
  },
  'plenivo-pro': {
    ...texts.plenivoPro,
    subtitle: texts.pvProCardSubtitle,
    color: Colors.brandColor4,
    eventName: 'VISIT_US_MEMBERSHIP_PVPRO_TAP',
  },
  'plenivo-pro-plus': {
    ...texts.plenivoProPlus,
    subtitle: texts.pvProPlusCardSubtitle,
    color: Colors.ctaColor1,
    eventName: 'VISIT_US_MEMBERSHIP_PVPROPLUS_TAP',
  },
} as const;

const DYVisitUsUpsellMembership = z.object({
  header: z.string(),
  title: z.string(),
  subtitle: z.string(),
  cta: z.string(),
});

/** The customer's salon membership, or the offer of one. */
export function MembershipSectionView({ data }: { data: SectionData<'membership'> }) {
  const personalised = useDYChoice(VisitUsSelectors.UPSELL_MEMBERSHIP, DYVisitUsUpsellMembership);
  const { trackEvent } = useAnalytics();
  const { goToMembershipsLanding } = useNavigations();
  if (!Object.hasOwn(TYPES, data.trsMembershipType)) return null;

  const { badge, title, perksCardTitle, subtitle, ctaButton, color, eventName } =
    TYPES[data.trsMembershipType];
  const open = () => {
    trackEvent({ eventName });
    if (data.trsMembershipType === 'not-a-trs-member') goToMembershipsLanding();
    else go(SUBSCRIPTION_SCREEN, { subscriptionId: data.trsMembershipId });
  };

  return (
    <View testID={ids.card} style={styles.block}>
      <Badge backgroundColor={Colors.ctaColor1}>
        <Text type="P2_B" color={Colors.uiColor1}>
          {badge}
        </Text>
      </Badge>
      <Text type="H2_KAPRA" role="heading" color={Colors.brandColor1} textAlign="center" testID={ids.title}>
        {personalised?.header ?? title}
      </Text>
      <Card style={styles.card}>
        <Text type="H2" testID={ids.perks.title} style={styles.cardTitle}>
          {personalised?.title ?? perksCardTitle}
        </Text>
        <Text type="P3_SLH" color={Colors.textColor4} testID={ids.perks.subtitle}>
          {personalised?.subtitle || subtitle}
        </Text>
        {data.trsMembershipPerks.map((perk, index) => (
          <View key={index} style={styles.perk}>
            <Image isLocalSvg source={svgIcons.CHECK} style={[styles.tick, { tintColor: color }]} />
            <Text type="P3_SLH" style={styles.perkText}>
              {perk}
            </Text>
          </View>
        ))}
        <Button
          large
          title={personalised?.cta ?? ctaButton}
          testID={ids.cta}
          style={[styles.button, { backgroundColor: color }]}
          onPress={open}
        />
      </Card>
    </View>
  );
}

const styles = StyleSheet.create({
  block: {
    alignItems: 'center',
    gap: spacing['2xs'],
    paddingHorizontal: spacing.lg,
    paddingVertical: spacing['4xl'],
    backgroundColor: `${Colors.ctaColor1}${ColorAlpha[10]}`,
  },
  card: { gap: spacing.sm, marginTop: spacing['2xs'] },
  cardTitle: { textTransform: 'uppercase' },
  perk: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  tick: { width: 16, height: 16 },
  perkText: { flex: 1 },
  button: { marginTop: spacing['2xs'] },
});
