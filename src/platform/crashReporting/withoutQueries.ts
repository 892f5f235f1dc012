import type { init } from '@sentry/react-native';

type Options = Parameters<typeof init>[0];

/** Cuts the query off every address in a record. */
function cut(record: Record<string, unknown> = {}) {
  for (const [name, value] of Object.entries(record)) {
    if (typeof value === 'string') record[name] = value.replace(/\?.*/s, '');
  }
}

/**
 * Settings of the reporter, which watches requests by itself: their queries can hold one-time codes, and their headers
 * the session's token.
 */
export const withoutQueries: Pick<Options, 'beforeSend' | 'beforeBreadcrumb' | 'beforeSendSpan'> = {
  beforeSend(event) {
    const { url, method } = event.request ?? {};
    if (event.request) event.request = { url: url?.replace(/\?.*/s, ''), method };
    return event;
  },
  beforeBreadcrumb(breadcrumb) {
    cut(breadcrumb.data);
    return breadcrumb;
  },
  beforeSendSpan(span) {
    cut(span.data);
    return span;
  },
};
