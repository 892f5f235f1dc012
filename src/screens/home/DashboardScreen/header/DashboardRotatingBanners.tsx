import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { RotatingBanners } from '@/components/RotatingBanners';
import { Colors } from '@/components/tokens';
import type { SiteMessage } from '@/data/records/customer';
import { SITE_MESSAGES } from '@/text/constants';

export const DASHBOARD_ROTATING_BANNERS_CONTENT_HEIGHT = 59;

export function DashboardRotatingBanners({ dySiteMessages }: { dySiteMessages?: SiteMessage[] }) {
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.ground, { paddingTop: top }]}>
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
