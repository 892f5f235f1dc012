import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';

import { BottomSheet } from '@/components/BottomSheet';
import { useOutcomeToast, useShowToast } from '@/components/Toast';
import { SMALL_DEVICE } from '@/components/tokens';
import { useUserDidReviewTRS } from '@/data/queries/dashboard';
import type { SectionData } from '@/data/records/dashboard';
import { sendReview } from '@/data/requests/session';
import { useAction } from '@/data/store/useAction';
import { useAnalytics } from '@/integrations/analytics';
import { APP_VERSION } from '@/platform/device';
import { DEVICE_BRAND, DEVICE_MODEL } from '@/platform/deviceModel';
import { openUrl } from '@/platform/openUrl';
import { buildSettings } from '@/platform/settings';
import { strings } from '@/text/strings';

import { DidNotLoveItView, LovedItView, ReviewDefaultView } from './reviewViews';

const ANCHORS = SMALL_DEVICE
  ? ({ default: 'large', love: 'medium', hate: 'large' } as const)
  : ({ default: 'medium', love: 'small', hate: 'large' } as const);

/** Asks, in a sheet over the tab, how the last visit went. It takes no room on the page. */
export function TRSReviewSection({ data }: { data: SectionData<'trs-review'> }) {
  const { trsBirdeyeId, trsCode, serviceName, serviceImageUrl } = data;
  const isFocused = useIsFocused();
  const [isDismissed, setIsDismissed] = useState(false);
  const [view, setView] = useState<keyof typeof ANCHORS>('default');
  const { run: setUserDidReviewTRS } = useUserDidReviewTRS();
  const feedbackAction = useAction(sendReview);
  const { trackEvent } = useAnalytics();
  const { showToast } = useShowToast();
  const report = useOutcomeToast();
  const dismiss = () => setIsDismissed(true);

  const answer = (isLoved: boolean) => {
    trackEvent({ eventName: isLoved ? 'TRS_REVIEW_LOVED' : 'TRS_REVIEW_NOT_LOVED' });
    setView(isLoved ? 'love' : 'hate');
  };

  const openReviewPage = async () => {
    trackEvent({ eventName: 'TRS_REVIEW_SUBMIT_REVIEW' });
    setUserDidReviewTRS();
    const salon = encodeURIComponent(`${trsCode}-${trsBirdeyeId}`);
    if (await openUrl(buildSettings.BIRDEYE_REVIEW_URL.replace('$', salon))) dismiss();
    else showToast({ message: strings.REVIEW_STEP_VIEW.linkError, type: 'ERROR' });
  };

  const sendFeedback = async (feedback: string) => {
    const device = { appVersion: APP_VERSION, model: DEVICE_MODEL, os: DEVICE_BRAND };
    if (!report(await feedbackAction.run({ ...device, feedback, type: 'trs', trsCode }))) return;
    setUserDidReviewTRS();
    dismiss();
  };

  const title = strings.formatString(strings.TRS_REVIEW_BOTTOM_SHEET.title, serviceName);
  return (
    <BottomSheet
      title=""
      label={title}
      anchor={ANCHORS[view]}
      isVisible={isFocused && !isDismissed}
      onDismiss={dismiss}
    >
      {view === 'default' && (
        <ReviewDefaultView
          title={title}
          lastServiceImage={serviceImageUrl}
          onLoveTap={() => answer(true)}
          onHateTap={() => answer(false)}
        />
      )}
      {view === 'love' && <LovedItView onConfirmTap={openReviewPage} onDismissTap={dismiss} />}
      {view === 'hate' && (
        <DidNotLoveItView
          isSending={feedbackAction.isRunning}
          onConfirmTap={sendFeedback}
          onDismissTap={dismiss}
        />
      )}
    </BottomSheet>
  );
}
