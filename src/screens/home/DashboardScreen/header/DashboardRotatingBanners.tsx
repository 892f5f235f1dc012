import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { RotatingBanners } from '@/components/RotatingBanners';
import { useStandingToastReach } from '@/components/Toast';
import { Colors } from '@/components/tokens';
import type { SiteMessage } from '@/data/records/customer';
import { SITE_MESSAGES } from '@/text/constants';

const DASHBOARD_ROTATING_BANNERS_CONTENT_HEIGHT = 59;

/** Below the status bar. The band reaches down behind a standing toast, which would else cover the buttons under it. */
export const useBannersHeight = () =>
  Math.max(DASHBOARD_ROTATING_BANNERS_CONTENT_HEIGHT, useStandingToastReach());

export function DashboardRotatingBanners({ dySiteMessages }: { dySiteMessages?: SiteMessage[] }) {
  const { top } = useSafeAreaInsets();
  const paddingBottom = useBannersHeight() - DASHBOARD_ROTATING_BANNERS_CONTENT_HEIGHT;
  return (
    <View style={[styles.ground, { paddingTop: top, paddingBottom }]}>
      <RotatingBanners
        topics={[SITE_MESSAGES.HOME]}
        extraSiteMessages={dySiteMessages}
        sliderStyle={styles.ground}
      />
    </View>
  );
}

// Above the welcome header while that glides in from behind it.
const styles = StyleSheet.create({ ground: { zIndex: 1, backgroundColor: Colors.uiColor10 } });
