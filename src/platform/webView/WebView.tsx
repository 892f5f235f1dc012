/*
 * Shows web pages in the library's view while screens deal only in the site's own addresses.
 * toLocalWeb translates the address on its way in, and fromLocalWeb translates those of
 * navigation, progress and load requests on their way out. A generated page comes as HTML and
 * skips all of that.
 */
import { lazy, Suspense } from 'react';

import { openOutsideUrl } from '../openOutsideUrl';

import { fromLocalWeb, toLocalWeb } from './localWeb';
import type { GeneratedPageProps, WebViewProps } from './types';

/**
 * Fetched on first render, which is why both components need a Suspense around it.
 */
const NativeWebView = lazy(async () => ({ default: (await import('react-native-webview')).WebView }));

/** Else the library itself hands links of any other scheme to the system. */
const ASK_FOR_ALL = ['*'];

const asScreensKnowIt = <Page extends { url: string }>(page: Page) => ({
  ...page,
  url: fromLocalWeb(page.url),
});

/** A page of the web inside the app. */
export function WebView({
  source,
  onNavigationStateChange,
  onLoadProgress,
  onShouldStartLoadWithRequest,
  ...props
}: WebViewProps) {
  const mayLoad = (request: { url: string }) => {
    if (request.url.startsWith('about:')) return true;
    // Without a handler, or without an answer from it, the page loads.
    if (/^https?:/i.test(request.url))
      return onShouldStartLoadWithRequest?.(asScreensKnowIt(request)) ?? true;
    openOutsideUrl(request.url);
    return false;
  };
  return (
    <Suspense>
      <NativeWebView
        {...props}
        source={{ ...source, uri: toLocalWeb(source.uri) }}
        originWhitelist={ASK_FOR_ALL}
        onShouldStartLoadWithRequest={mayLoad}
        onNavigationStateChange={(page) => onNavigationStateChange?.(asScreensKnowIt(page))}
        onLoadProgress={({ nativeEvent }) => onLoadProgress?.({ nativeEvent: asScreensKnowIt(nativeEvent) })}
      />
    </Suspense>
  );
}

/**
 * The flex of 0 comes before the caller's style, which can therefore still set its own.
 */
export function GeneratedPage({ html, baseUrl, title, style }: GeneratedPageProps) {
  return (
    <Suspense>
      <NativeWebView
        source={{ html, baseUrl }}
        accessibilityLabel={title}
        originWhitelist={ASK_FOR_ALL}
        javaScriptEnabled
        domStorageEnabled
        javaScriptCanOpenWindowsAutomatically
        nestedScrollEnabled
        androidLayerType="hardware"
        containerStyle={[{ flex: 0 }, style]}
      />
    </Suspense>
  );
}
