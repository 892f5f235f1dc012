import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { DashboardHeaderButtonWrapper, HeaderNotifications } from '@/components/Header';
import { Loader } from '@/components/Loader';
import { usePermissionModal } from '@/components/PermissionModal';
import { PlaceholderView } from '@/components/PlaceholderView';
import { PullToRefreshScrollView } from '@/components/PullToRefreshScrollView';
import { RotatingBanners } from '@/components/RotatingBanners';
import { Scaffold } from '@/components/Screen';
import { Text } from '@/components/Text';
import { useStandingToastReach } from '@/components/Toast';
import { animDuration } from '@/components/animations';
import { visitUsTestIds } from '@/components/testIds';
import { Colors, containerStyles, spacing } from '@/components/tokens';
import { operations } from '@/data/api/operations';
import { useTRSDashboardSections } from '@/data/queries/dashboard';
import { renewOnReturn } from '@/data/queries/queryCache';
import { hasFailed } from '@/data/queries/typedQuery';
import { useIsSignedIn } from '@/data/selectors/session';
import { useAreSiteMessagesAwaited } from '@/data/session/useAreSiteMessagesAwaited';
import { useDYPencilBanner, VisitUsSelectors } from '@/integrations/personalisation';
import type { ScreenProps } from '@/navigation/parameters';
import type { VISIT_US_SCREEN } from '@/navigation/routes';
import { useReturn } from '@/navigation/useReturn';
import { Entrance } from '@/platform/motion';
import { PERMISSION_TYPES } from '@/platform/permissions';
import { SITE_MESSAGES } from '@/text/constants';
import { strings } from '@/text/strings';

import { TRSDashboardSectionsView } from './TRSDashboardSectionsView';
import { VisitUsScreenLegacySections } from './VisitUsScreenLegacySections';

export function VisitUsScreen(screen: ScreenProps<typeof VISIT_US_SCREEN>) {
  const query = useTRSDashboardSections();
  const { data: sections, isFetching, refetch } = query;
  const { dySiteMessages } = useDYPencilBanner({ selector: VisitUsSelectors.PENCIL_BANNER });
  const areBannersAwaited = useAreSiteMessagesAwaited();
  const { requestPermission } = usePermissionModal();
  const toastReach = useStandingToastReach();

  useReturn(() => renewOnReturn(operations.dashboard.getTRSDashboardSections));
  useEffect(() => void requestPermission(PERMISSION_TYPES.GEOLOCATION), [requestPermission]);

  return (
    <Scaffold screenId="VISIT_US" withSafeArea={{ top: true }}>
      <View style={{ minHeight: toastReach }}>
        <RotatingBanners
          topics={[SITE_MESSAGES.VISIT_US]}
          extraSiteMessages={dySiteMessages}
          sliderStyle={styles.banners}
        />
      </View>
      {hasFailed(query) ? (
        <PlaceholderView isLoading={isFetching} onRetryTap={() => refetch()} />
      ) : sections && !areBannersAwaited ? (
        <PullToRefreshScrollView
          testID={visitUsTestIds.VISIT_US_SCREEN.scrollView}
          isRefreshing={isFetching}
          onRefresh={() => refetch()}
        >
          <Heading />
          <Entrance fromY={25} duration={animDuration.medium} style={styles.sections}>
            <TRSDashboardSectionsView sections={sections} />
          </Entrance>
          <VisitUsScreenLegacySections {...screen} />
        </PullToRefreshScrollView>
      ) : (
        <Loader fullScreen />
      )}
    </Scaffold>
  );
}

function Heading() {
  const isSignedIn = useIsSignedIn();
  return (
    <Entrance fromY={-25} duration={animDuration.medium} style={styles.heading}>
      <View style={containerStyles.centerSpacedRowContainer}>
        <Text type="H1_KAPRA" role="heading" color={Colors.brandColor1} style={styles.title}>
          {strings.VISIT_US_SCREEN.title}
        </Text>
        {isSignedIn && (
          <DashboardHeaderButtonWrapper isCircle>
            <HeaderNotifications />
          </DashboardHeaderButtonWrapper>
        )}
      </View>
      <Text color={Colors.textColor4}>{strings.VISIT_US_SCREEN.subtitle}</Text>
    </Entrance>
  );
}

const styles = StyleSheet.create({
  banners: { backgroundColor: Colors.uiColor10 },
  heading: { paddingHorizontal: spacing.lg, paddingTop: spacing.lg, paddingBottom: spacing['2xl'] },
  title: { fontSize: 52, lineHeight: 68 },
  sections: { gap: spacing['5xl'], paddingBottom: spacing['4xl'] },
});
