/*
 * Lays out the opened dashboard: floating buttons over a scrolling page of banners, welcome header
 * and sections, with a referral button for signed-in customers. One scroll position links the
 * scroll view, the sticky header and the trigger for the later parts. Those parts are asked for
 * through `need` by whichever comes first: a timer, the first scroll down, or a page too short to
 * fill the window. Once loaded, their views are passed on to the sections, and a failed load
 * passes on `retry` instead.
 */
import { useEffect } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Row } from '@/components/Grid';
import { DashboardHeaderButtonWrapper, HeaderNotifications, HeaderShopBag } from '@/components/Header';
import { DashboardContentWrapper } from '@/components/ScreenSection';
import { Colors, spacing } from '@/components/tokens';
import type { DashboardSection } from '@/data/records/dashboard';
import { useIsSignedIn } from '@/data/selectors/session';
import { go } from '@/navigation/go';
import { DASHBOARD_SCREEN, TRS_LOCATIONS_SCREEN } from '@/navigation/routes';
import { onScriptThread, PullScrollView, useMotion, useMotionReaction } from '@/platform/motion';

import { DashboardSectionsView } from './DashboardSectionsView';
import { ReferAFriendButton } from './ReferAFriendButton';
import { DashboardLocationDropdown } from './header/DashboardLocationDropdown';
import { DashboardRotatingBanners, useBannersHeight } from './header/DashboardRotatingBanners';
import { DashboardStickyHeader } from './header/DashboardStickyHeader';
import { DashboardWelcomeHeader } from './header/DashboardWelcomeHeader';
import type { HeaderContent } from './header/useHeaderContent';
import type { LaterLoad } from './useLaterParts';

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
  const isSignedIn = useIsSignedIn();
  const window = useWindowDimensions();
  // Also added to the sticky header's offset below, so that its buttons start under the banners
  // and travel up with them before they stay.
  const bannersHeight = useBannersHeight();
  const scrollY = useMotion(0);

  // The rest of the page loads once the first screen is at rest, or sooner if the customer would miss it.
  const { need } = later;
  useEffect(() => {
    // Cleared when the page goes away sooner, so that a customer who leaves within 1500 ms does
    // not start the load by this timer.
    const timer = setTimeout(need, AT_REST_AFTER_MS);
    return () => clearTimeout(timer);
  }, [need]);
  // Runs as a worklet, away from the script thread, so `need` has to be handed back to that
  // thread.
  useMotionReaction(scrollY, (y, before) => {
    'worklet';
    // Acts just on the step from the top into the page: 0 to 12 calls `need`, 12 to 40 does not. A
    // pull to refresh has a negative position and does not count, nor does its return from -30 to
    // 0. On the first run `before` may be missing and is taken as 0.
    if (y > 0 && (before ?? 0) <= 0) onScriptThread(need);
  });

  // Content lower than the window cannot be scrolled, so the scroll trigger would not fire;
  // `onContentSizeChange` calls `need` in its place. Guests get an empty View as leading button,
  // which keeps the trailing buttons the second child of the bar. The first section's code decides
  // whether the content moves up over the welcome header.
  return (
    <>
      <DashboardStickyHeader
        scrollY={scrollY}
        isRefetching={isRefetching}
        topOffset={hasBanners ? bannersHeight + spacing.lg : 0}
        leadingButton={
          !isSignedIn ? (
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
            {isSignedIn && (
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
      <PullScrollView
        scrollY={scrollY}
        isRefreshing={isRefetching}
        onRefresh={onPullToRefresh}
        style={styles.scrollView}
        showsVerticalScrollIndicator={false}
        onContentSizeChange={(_, height) => height < window.height && need()}
      >
        {hasBanners && <DashboardRotatingBanners dySiteMessages={dySiteMessages} />}
        <DashboardWelcomeHeader heroImages={heroImages} />
        <DashboardContentWrapper
          hasTopOffset={TOP_OFFSET_CODES.includes(dashboardSections[0]?.code ?? '')}
          hasFab={isSignedIn}
        >
          <DashboardSectionsView
            dashboardSections={dashboardSections}
            views={later.parts?.sectionViews}
            onRetry={later.hasFailed ? later.retry : undefined}
          />
        </DashboardContentWrapper>
      </PullScrollView>
      {isSignedIn && <ReferAFriendButton />}
    </>
  );
}

const styles = StyleSheet.create({ scrollView: { backgroundColor: Colors.uiColor1 } });
