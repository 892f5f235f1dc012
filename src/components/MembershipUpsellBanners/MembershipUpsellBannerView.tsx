import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';

import { Image } from '@/components/Image';
import { useShowToast } from '@/components/Toast';
import { TouchableOpacity } from '@/components/TouchableOpacity';
import { borderRadius, Colors } from '@/components/tokens';
import type { MembershipUpsellBanner } from '@/data/records/subscription';
import { useAnalytics } from '@/integrations/analytics';
import { withoutQuery } from '@/navigation/links/url';
import { Logger } from '@/platform/crashReporting';
import { logError } from '@/platform/log';
import { openOutsideUrl } from '@/platform/openOutsideUrl';
import { toastTypes } from '@/text/constants';
import { strings } from '@/text/strings';

const EVENT = 'MEMBERSHIP_UPSELL_BANNER_VIEW_TAP';

export function MembershipUpsellBannerView({
  imageUrl,
  deepLink,
  analyticsOrigin: origin,
}: MembershipUpsellBanner & { analyticsOrigin: string }) {
  const navigation = useNavigation();
  const { showToast } = useShowToast();
  const { trackEvent, trackLegacyEvent } = useAnalytics();

  const open = async () => {
    if (await openOutsideUrl(deepLink)) {
      trackEvent({ eventName: EVENT, properties: { origin, deepLink } });
      trackLegacyEvent({ event: EVENT, eventParams: [origin, deepLink] });
      return;
    }
    const failure = `Deep link ${withoutQuery(deepLink)} could not be handled`;
    logError('Membership banner', failure);
    Logger.captureMessage(failure);
    showToast({ navigation, message: strings.COMMON.error, type: toastTypes.ERROR });
  };

  return (
    <TouchableOpacity role="link" accessibilityLabel={strings.OFFER} style={styles.banner} onPress={open}>
      <Image source={{ uri: imageUrl }} resizeMode="stretch" style={styles.picture} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  banner: {
    aspectRatio: 3,
    borderRadius: borderRadius.sm,
    overflow: 'hidden',
    backgroundColor: Colors.uiColor10,
  },
  picture: { width: '100%', height: '100%' },
});
