import type { init } from '@sentry/react-native';

type Options = Parameters<typeof init>[0];

/** Cuts the query off every address in a record. */
function cut(record: Record<string, unknown> = {}) {
  delete record['http.query'];
  for (const [name, value] of Object.entries(record)) {
    if (typeof value === 'string') record[name] = value.replace(/\?.*/s, '');
  }
}

function cutRequest<Report extends { request?: { url?: string; method?: string } }>(report: Report) {
  const { url, method } = report.request ?? {};
  if (report.request) report.request = { url: url?.replace(/\?.*/s, ''), method };
  return report;
}

/** An iPhone watches requests a second time, past the hooks below. The package's types don't name its switches. */
const withoutNativeTraces = { enableNetworkTracking: false, enableNetworkBreadcrumbs: false };

/**
 * Settings of the reporter, which watches requests by itself: their queries can hold one-time codes and positions, and
 * their headers the session's token.
 */
export const withoutQueries: Pick<
  Options,
  'beforeSend' | 'beforeSendTransaction' | 'beforeBreadcrumb' | 'beforeSendSpan'
> = {
  ...withoutNativeTraces,
  beforeSend: cutRequest,
  beforeSendTransaction: cutRequest,
  beforeBreadcrumb(breadcrumb) {
    cut(breadcrumb.data);
    return breadcrumb;
  },
  beforeSendSpan(span) {
    cut(span.data);
    return span;
  },
};
