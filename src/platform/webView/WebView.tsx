import { lazy, Suspense } from 'react';

import type { WebViewProps } from './types';

const NativeWebView = lazy(async () => ({ default: (await import('react-native-webview')).WebView }));

/** A page of the web inside the app. */
export function WebView(props: WebViewProps) {
  return (
    <Suspense>
      <NativeWebView {...props} />
    </Suspense>
  );
}
