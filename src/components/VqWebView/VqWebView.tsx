/*
 * Shows a page in a web view, with a loader until it has loaded and an error screen that can try
 * again. For a signed-in customer the page waits inside `WebSession`, so that the session is in
 * the store before the source with its cookies is built. On Android a move to another address is
 * stopped, goes up into the state as the new address and comes back down as a new source.
 */
import { useMemo, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';

import { ErrorScreen } from '@/components/ErrorScreen';
import { Loader } from '@/components/Loader';
import { containerStyles } from '@/components/tokens';
import { useIsSignedIn } from '@/data/selectors/session';
import { useSession } from '@/data/session/useSession';
import { useAppStore } from '@/data/store/hooks';
import { WebView } from '@/platform/webView/WebView';
import type { WebViewProps } from '@/platform/webView/types';
import { IS_ANDROID } from '@/text/constants';

import { WebSession } from './WebSession';
import { pageSource, withCampaign } from './pageSource';

type PageProps = Omit<WebViewProps, 'source'> & { loaderStyle?: StyleProp<ViewStyle> };

/** A page of the maker's website, which greets the customer as the one who uses the app. */
export function VqWebView({ url, ...rest }: PageProps & { url: string }) {
  const isSignedIn = useIsSignedIn();
  // `url` is just the starting value: a later change of the prop doesn't load another page into a
  // mounted view.
  const [address, setAddress] = useState(url);
  const page = <Page {...rest} address={address} onAddressChange={setAddress} />;
  return isSignedIn ? <WebSession>{page}</WebSession> : page;
}

interface Address {
  address: string;
  onAddressChange: (address: string) => void;
}

function Page({ address, onAddressChange, style, loaderStyle, ...rest }: PageProps & Address) {
  const store = useAppStore();
  const [isLoading, setIsLoading] = useState(true);
  // Serves as the web view's key, so each retry mounts a fresh one with the same source.
  const [attempt, setAttempt] = useState(0);

  // As things stand when the page is opened: a later campaign or session must not load it anew.
  const source = useMemo(() => {
    const { sessionIdForWebview: session } = store.getState().session;
    return pageSource(address, { session, utmParams: useSession.getState().utmParams });
  }, [address, store]);

  // `isLoading` goes back to true, so that the fresh web view stays hidden until its load ends.
  const tryAgain = () => {
    setIsLoading(true);
    setAttempt(attempt + 1);
  };

  /** Android sends the headers with the app's own loads alone, so the app takes over those of the page. */
  const takeOver = ({ url }: { url: string }) => {
    // With a campaign of utm_source=x the source may be /faq?utm_source=x, and a load of /faq,
    // with or without that value, counts as the same page and goes ahead. Any other address
    // returns false, which stops the load.
    const isSamePage = [url, withCampaign(url, useSession.getState().utmParams)].includes(source.uri);
    if (!isSamePage) onAddressChange(url);
    return isSamePage;
  };

  // `rest` comes last, so a caller's prop replaces the one set here, `onLoadEnd` included, which
  // is what ends the loader. `style` is taken out beforehand and merged instead.
  return (
    <>
      <WebView
        key={attempt}
        source={source}
        incognito
        showsHorizontalScrollIndicator={false}
        showsVerticalScrollIndicator={false}
        style={[styles.webview, style]}
        containerStyle={isLoading && styles.hide}
        onLoadEnd={() => setIsLoading(false)}
        onShouldStartLoadWithRequest={IS_ANDROID ? takeOver : undefined}
        renderError={() => (
          <View style={StyleSheet.absoluteFill}>
            <ErrorScreen onRetry={tryAgain} />
          </View>
        )}
        {...rest}
      />
      {isLoading && (
        <View style={containerStyles.loaderContainer}>
          <Loader style={[styles.loader, loaderStyle]} />
        </View>
      )}
    </>
  );
}

/**
 * `hide` collapses the container rather than leaving the web view out, since it has to be mounted
 * to load.
 */
const styles = StyleSheet.create({
  webview: { flex: 1, width: '100%' },
  hide: { opacity: 0, height: 0, maxHeight: 0 },
  loader: { flex: 999 },
});
