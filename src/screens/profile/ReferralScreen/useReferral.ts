/*
 * Loads the shareable links, reads them from the store and turns them into texts and press
 * handlers for the referral screen. The request brings only its status, error and retry; the link
 * and the terms address come from the session state, so either may still be undefined when a
 * handler runs.
 */
import { useSelector } from 'react-redux';

import { useOutcomeToast, useToastError } from '@/components/Toast';
import { getShareableLinks } from '@/data/requests/session';
import type { RootState } from '@/data/store/state';
import { useOwnRequest } from '@/data/store/useOwnRequest';
import { useAnalytics } from '@/integrations/analytics';
import { copyToClipboard } from '@/platform/clipboard';
import { openOutsideUrl } from '@/platform/openOutsideUrl';
import { share } from '@/platform/share';
import { strings } from '@/text/strings';

const texts = strings.REFERRAL_SCREEN;
/**
 * Created once, so that renders pass the same request object to the hook.
 */
const LINKS = getShareableLinks();

/** The customer's own link, and what she can do with it. Without an answer the last one serves, or else a press asks again. */
export function useReferral() {
  const { status, error, retry } = useOwnRequest(LINKS);
  useToastError(error);
  const referral = useSelector((state: RootState) => state.session.shareableLinks);
  const { trackEvent } = useAnalytics();
  const report = useOutcomeToast();
  const link = referral?.me?.shareable_link;
  const termsUrl = referral?.links?.terms_url;

  return {
    isLoading: status === 'LOADING',
    link,
    shareTitle: referral?.calls_to_action?.confirmation?.message,
    // The event counts the press itself, so it is sent even when there is no link and the press
    // merely retries.
    shareLink() {
      trackEvent({ eventName: 'SHARE_NOW_REFERRAL' });
      if (link) share({ title: texts.shareTitle, message: link, url: link });
      else retry();
    },
    async copyLink() {
      // Unlike shareLink, this returns before the event, which therefore counts presses that had a
      // link to copy.
      if (!link) return retry();
      trackEvent({ eventName: 'COPY_REFERRAL_LINK' });
      // The toast waits for the clipboard and tells of success or failure by its result.
      report({ status: (await copyToClipboard(link)) ? 'SUCCESS' : 'ERROR' }, texts.copyToast);
    },
    // Does nothing while the terms address is missing.
    openTerms: () => termsUrl && openOutsideUrl(termsUrl),
  };
}
