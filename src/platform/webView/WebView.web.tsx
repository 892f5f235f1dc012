import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { openOutsideUrl } from '../openOutsideUrl';

import type { GeneratedPageProps, WebSource, WebViewProps } from './types';

interface Visit extends WebSource {
  /** What a form of the page sends. */
  form?: Record<string, string>;
}

/** What the local back end's pages tell the app around them. */
type Report =
  | { type: 'loaded'; url: string; title: string }
  | { type: 'posted'; data: string }
  | { type: 'left'; url: string; form?: Record<string, string> }
  | { type: 'reloaded' };

/**
 * A browser neither sends headers with a frame's page nor tells where it goes. So the local back end stands in for
 * the web: it gets address and headers, and gives an address under which the page can be had once. The page reports
 * what a web view would.
 */
export function WebView({ source, style, containerStyle, renderError, ...props }: WebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const latestVisit = useRef<Visit>(null);
  const [hasFailed, setHasFailed] = useState(false);

  const fail = () => {
    setHasFailed(true);
    props.onError?.();
    props.onLoadEnd?.();
  };

  const open = (visit: Visit) => {
    latestVisit.current = visit;
    props.onLoadStart?.();
    props.onNavigationStateChange?.({ url: visit.uri, title: '', loading: true });
    startVisit(visit).then((address) => {
      if (latestVisit.current !== visit) return;
      // Leaves no entry in the browser's history, whose back button belongs to the app.
      if (address) frame.current?.contentWindow?.location.replace(address);
      else fail();
    });
  };

  const hear = useEffectEvent((report: Report) => {
    if (report.type === 'loaded') {
      const page = { url: report.url, title: report.title, loading: false };
      // Reloading it sends no form again.
      latestVisit.current = { uri: page.url, headers: latestVisit.current?.headers };
      props.onLoadProgress?.({ nativeEvent: { ...page, progress: 1 } });
      props.onLoad?.();
      props.onLoadEnd?.();
      props.onNavigationStateChange?.(page);
    }
    if (report.type === 'posted') props.onMessage?.({ nativeEvent: { data: report.data } });
    if (report.type === 'reloaded' && latestVisit.current) open(latestVisit.current);
    if (report.type === 'left') {
      const { url, form } = report;
      if (!/^https?:/i.test(url)) openOutsideUrl(url);
      else if (form || props.onShouldStartLoadWithRequest?.({ url }) !== false)
        open({ uri: url, form, headers: keptCookies(latestVisit.current, url) });
    }
  });

  useEffect(() => {
    const receive = ({ source: sender, origin, data }: MessageEvent<Report>) => {
      if (sender === frame.current?.contentWindow && origin === window.location.origin) hear(data);
    };
    window.addEventListener('message', receive);
    return () => window.removeEventListener('message', receive);
  }, []);

  const openSource = useEffectEvent(() => open(source));
  useEffect(() => openSource(), [source.uri]);

  // The browser's own error page is out of the app's reach.
  const checkPage = () => frame.current?.contentDocument || fail();
  return (
    <View style={[styles.container, style, containerStyle]}>
      <iframe ref={frame} title={source.uri.split('?')[0]} onLoad={checkPage} style={pageStyle} />
      {hasFailed && renderError?.()}
    </View>
  );
}

/**
 * Keeps a generated page's scripts from the app's storage, and with it from the session. The development server gives
 * such a page no script.
 */
const SANDBOX = __DEV__ ? undefined : 'allow-scripts allow-popups';

export function GeneratedPage({ html, title, style }: GeneratedPageProps) {
  return (
    <View style={style}>
      {/* A frame that is given another page adds to the browser's history; a new frame doesn't. */}
      <iframe key={html} title={title} srcDoc={html} sandbox={SANDBOX} style={pageStyle} />
    </View>
  );
}

/** Where the page can be had, once. */
async function startVisit(visit: Visit): Promise<string | undefined> {
  try {
    const response = await fetch('/site/visits', { method: 'POST', body: JSON.stringify(visit) });
    return response.ok ? (await response.json()).address : undefined;
  } catch {
    return undefined;
  }
}

/** A site's first answer sets the cookies that it was sent, so they come back with its further pages. */
function keptCookies(visit: Visit | null, url: string): Record<string, string> {
  const cookie = visit?.headers?.Cookie;
  return cookie && new URL(visit.uri).host === new URL(url).host ? { Cookie: cookie } : {};
}

const pageStyle = { width: '100%', height: '100%', border: 0 };
const styles = StyleSheet.create({ container: { flex: 1, overflow: 'hidden' } });
