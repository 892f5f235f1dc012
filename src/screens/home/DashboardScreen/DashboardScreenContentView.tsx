import { useEffect } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { Row } from '@/components/Grid';
import { DashboardHeaderButtonWrapper, HeaderNotifications, HeaderShopBag } from '@/components/Header';
import { DashboardContentWrapper } from '@/components/ScreenSection';
import { Colors, spacing } from '@/components/tokens';
import type { DashboardSection } from '@/data/records/dashboard';
import { useIsGuest } from '@/data/session/useIsGuest';
import { go } from '@/navigation/go';
import { DASHBOARD_SCREEN, TRS_LOCATIONS_SCREEN } from '@/navigation/routes';
import { RefreshControl } from '@/platform/RefreshControl';
import { CAN_OVERSCROLL } from '@/platform/overscroll';

import { DashboardSectionsView } from './DashboardSectionsView';
import { ReferAFriendButton } from './ReferAFriendButton';
import { DashboardLocationDropdown } from './header/DashboardLocationDropdown';
import { DashboardRotatingBanners, useBannersHeight } from './header/DashboardRotatingBanners';
import { DashboardStickyHeader } from './header/DashboardStickyHeader';
import { DashboardWelcomeHeader } from './header/DashboardWelcomeHeader';
import type { HeaderContent } from './header/useHeaderContent';
import type { LaterLoad } from './useLaterParts';
import { PULL_TO_REFRESH_THRESHOLD, usePull } from './usePull';

/** Cards without a title above them: as the first section they lie over the foot of the welcome header. */
const TOP_OFFSET_CODES = ['loyalty-section', 'membership-upsell', 'membership-banner', 'quiz'];
/** By then the first screen has come in and its amounts have counted up. */
const AT_REST_AFTER_MS = 1500;

interface DashboardScreenContentViewProps {
  dashboardSections: DashboardSection[];
  header: HeaderContent;
  later: LaterLoad;
  isRefetching: boolean;
  onPullToRefresh: () => void;
}

export function DashboardScreenContentView({
  dashboardSections,
  header: { hasBanners, dySiteMessages, heroImages, tressary },
  later,
  isRefetching,
  onPullToRefresh,
}: DashboardScreenContentViewProps) {
  const isGuest = useIsGuest();
  const window = useWindowDimensions();
  const bannersHeight = useBannersHeight();
  const { ref, scrollY, onScroll } = usePull(isRefetching, onPullToRefresh);

  // The rest of the page loads once the first screen is at rest, or sooner if the customer would miss it.
  const { need } = later;
  useEffect(() => {
    const timer = setTimeout(need, AT_REST_AFTER_MS);
    return () => clearTimeout(timer);
  }, [need]);
  useAnimatedReaction(
    () => scrollY.get() > 0,
    (isScrolled, wasScrolled) => {
      if (isScrolled && !wasScrolled) scheduleOnRN(need);
    },
  );

  return (
    <>
      <DashboardStickyHeader
        scrollY={scrollY}
        isRefetching={isRefetching}
        topOffset={hasBanners ? bannersHeight + spacing.lg : 0}
        leadingButton={
          isGuest ? (
            <View />
          ) : (
            <DashboardLocationDropdown
              name={tressary?.name}
              onTap={() => go(TRS_LOCATIONS_SCREEN, { trs: tressary })}
            />
          )
        }
        trailingButton={
          <Row gap={spacing.sm}>
            {!isGuest && (
              <DashboardHeaderButtonWrapper isCircle>
                <HeaderNotifications />
              </DashboardHeaderButtonWrapper>
            )}
            <DashboardHeaderButtonWrapper isCircle>
              <HeaderShopBag analyticsOrigin={DASHBOARD_SCREEN} />
            </DashboardHeaderButtonWrapper>
          </Row>
        }
      />
      <Animated.ScrollView
        ref={ref}
        style={styles.scrollView}
        showsVerticalScrollIndicator={false}
        scrollToOverflowEnabled
        scrollEventThrottle={16}
        onScroll={onScroll}
        onContentSizeChange={(_, height) => height < window.height && need()}
        refreshControl={
          CAN_OVERSCROLL ? undefined : (
            <RefreshControl
              refreshing={isRefetching}
              progressViewOffset={-PULL_TO_REFRESH_THRESHOLD}
              onRefresh={onPullToRefresh}
            />
          )
        }
      >
        {hasBanners && <DashboardRotatingBanners dySiteMessages={dySiteMessages} />}
        <DashboardWelcomeHeader heroImages={heroImages} />
        <DashboardContentWrapper
          hasTopOffset={TOP_OFFSET_CODES.includes(dashboardSections[0]?.code ?? '')}
          hasFab={!isGuest}
        >
          <DashboardSectionsView
            dashboardSections={dashboardSections}
            views={later.parts?.sectionViews}
            onRetry={later.hasFailed ? later.retry : undefined}
          />
        </DashboardContentWrapper>
      </Animated.ScrollView>
      {!isGuest && <ReferAFriendButton />}
    </>
  );
}

const styles = StyleSheet.create({ scrollView: { backgroundColor: Colors.uiColor1 } });
