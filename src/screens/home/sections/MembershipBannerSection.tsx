import { StyleSheet, View } from 'react-native';

import { svgIcons } from '@/assets/svgIcons';
import { Image } from '@/components/Image';
import { Text } from '@/components/Text';
import { Colors, spacing } from '@/components/tokens';
import type { SectionData } from '@/data/records/dashboard';
import { useAnalytics } from '@/integrations/analytics';
import { go } from '@/navigation/go';
import { SUBSCRIPTION_SCREEN, SUBSCRIPTIONS_SCREEN } from '@/navigation/routes';
import { strings } from '@/text/strings';

import { Banner } from './Banner';

const texts = strings.MEMBERSHIP_BANNER;

const LOOKS = {
  premier: [texts.premierTitle, svgIcons.PREMIER_OUTLINE, Colors.brandColor6, 'MEMBERSHIP_BANNER_PREMIER'],
  'plenivo-plus': [
    texts.plusTitle,
    svgIcons.PLENIVO_PLUS_OUTLINE,
    Colors.brandColor5,
    'MEMBERSHIP_BANNER_PVPLUS',
  ],
  'plenivo-pro': [texts.proTitle, svgIcons.PRO_OUTLINE, Colors.brandColor4, 'MEMBERSHIP_BANNER_PVPRO'],
  'plenivo-pro-plus': [
    texts.proPlusTitle,
    svgIcons.PRO_PLUS_NO_FILL,
    Colors.ctaColor1,
    'MEMBERSHIP_BANNER_PVPRO_PLUS',
  ],
  'plenivo-color-plus': [
    texts.colorPlus,
    svgIcons.PLENIVO_COLOR_PLUS_OUTLINE,
    Colors.brandColor7,
    'MEMBERSHIP_BANNER_PVCOLOR_PLUS',
  ],
} as const;

export const MembershipBannerSection = ({ data }: { data: SectionData<'membership-banner'> }) => (
  <View style={styles.banners}>
    {data.map((membership, index) => (
      <MembershipBanner key={index} {...membership} />
    ))}
  </View>
);

function MembershipBanner({ membershipType, membershipId }: SectionData<'membership-banner'>[number]) {
  const { trackEvent } = useAnalytics();
  if (!Object.hasOwn(LOOKS, membershipType)) return null;

  const [title, icon, color, eventName] = LOOKS[membershipType];
  const open = () => {
    trackEvent({ eventName });
    if (membershipId) go(SUBSCRIPTION_SCREEN, { subscriptionId: membershipId });
    else go(SUBSCRIPTIONS_SCREEN);
  };
  return (
    <Banner backgroundColor={color} onTap={open}>
      <Image isLocalSvg source={icon} style={styles.icon} />
      <Text type="H2" color={Colors.uiColor1} style={styles.title}>
        {title}
      </Text>
      <Text type="P2_B" color={Colors.uiColor1}>
        {texts.seeDashboardBtn}
      </Text>
    </Banner>
  );
}

const styles = StyleSheet.create({
  banners: { gap: spacing['3xs'] },
  icon: { width: 24, height: 24, tintColor: Colors.uiColor1 },
  title: { flex: 1 },
});
