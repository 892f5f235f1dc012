import { useRef } from 'react';

import { comparableAddress, VqWebView } from '@/components/VqWebView';
import { operations } from '@/data/api/operations';
import { renewQueries } from '@/data/queries/queryCache';
import { buildSettings } from '@/platform/settings';
import { IS_ANDROID } from '@/text/constants';

const { WEBSITE_URL } = buildSettings;

interface CancelPageProps {
  path: string;
  /** Where the website ends up once it has cancelled. */
  donePaths: readonly string[];
  onDone: () => void;
}

/** Memberships and subscriptions are cancelled on the website; the app only sees the page arrive at its end. */
export function CancelPage({ path, donePaths, onDone }: CancelPageProps) {
  const isDone = useRef(false);

  const onLoaded = (url: string) => {
    if (isDone.current || !donePaths.some((end) => comparableAddress(url) === WEBSITE_URL + end)) return;
    isDone.current = true;
    renewQueries(operations.subscription.getSubscriptionDetails, operations.dashboard.getDashboardSections);
    onDone();
  };

  return (
    <VqWebView
      url={WEBSITE_URL + path}
      onNavigationStateChange={({ url, loading }) => !loading && onLoaded(url)}
      // Android tells of a page that replaces itself only by its progress.
      onLoadProgress={({ nativeEvent: { url, progress } }) => IS_ANDROID && progress === 1 && onLoaded(url)}
    />
  );
}
