import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { Text } from '@/components/Text';
import { Colors, spacing } from '@/components/tokens';
import type { SectionData } from '@/data/records/dashboard';
import { userDataSelector } from '@/data/selectors/session';
import type { RootState } from '@/data/store/state';
import { useAnalytics } from '@/integrations/analytics';
import { useNavigations } from '@/navigation/useNavigations';
import { strings } from '@/text/strings';

import { useDYDashboardCustomization } from '../useDYDashboardCustomization';

import { Banner } from './Banner';

const SUGGESTIONS = {
  'plenivo-pro': { color: Colors.brandColor4, eventName: 'BECOME_MEMBER_PVPRO' },
  'plenivo-pro-plus': { color: Colors.ctaColor1, eventName: 'BECOME_MEMBER_PVPRO_PLUS' },
  'plenivo-plus': { color: Colors.brandColor5, eventName: 'BECOME_MEMBER_PVPLUS' },
  premier: { color: Colors.brandColor6, eventName: 'BECOME_MEMBER_PREMIER' },
} as const;

/** Suggests a membership, and leads to where it can be had. */
export function MembershipUpsellBanner({ data }: { data: SectionData<'membership-upsell'> }) {
  const { membershipSuggestion, title, subtitle, bestMatchProductCode } = data;
  const personalised = useDYDashboardCustomization();
  const storedMatch = useSelector((state: RootState) => userDataSelector(state).bestColorMatch?.code);
  const { trackEvent } = useAnalytics();
  const moves = useNavigations();
  if (!Object.hasOwn(SUGGESTIONS, membershipSuggestion)) return null;

  const { color, eventName } = SUGGESTIONS[membershipSuggestion];
  const open = () => {
    trackEvent({ eventName, properties: { bannerTitle: title } });
    if (membershipSuggestion === 'plenivo-plus')
      return moves.goToMembershipsLanding(strings.SUBSCRIPTION.PVMTitle);
    if (membershipSuggestion !== 'premier') return moves.goToSubscriptionsScreen();
    // Auto-delivery needs a shade.
    const code = bestMatchProductCode || storedMatch;
    return code ? moves.goToColorPDP({ code }, false) : moves.goToQuiz();
  };

  return (
    <Banner backgroundColor={color} onTap={open}>
      <View style={styles.texts}>
        <Text type="H2" color={Colors.uiColor1} numberOfLines={1} style={styles.title}>
          {personalised?.membershipUpsellTitle || title}
        </Text>
        <Text type="P3_SLH" color={Colors.uiColor1} numberOfLines={2} style={styles.subtitle}>
          {personalised?.membershipUpsellSubtitle || subtitle}
        </Text>
      </View>
    </Banner>
  );
}

const styles = StyleSheet.create({
  texts: { flex: 1, gap: spacing['4xs'] },
  title: { textTransform: 'uppercase' },
  subtitle: { lineHeight: 17 },
});
