import { describeError } from '../log';
import { buildSettings } from '../settings';

import { withoutQueries } from './withoutQueries';

type Sentry = typeof import('@sentry/react-native');

let sentry: Promise<Sentry> | undefined;

/** Without a data source the reporter is never even loaded. */
export function startCrashReporting() {
  const { SENTRY_DSN, SENTRY_ENVIRONMENT } = buildSettings;
  if (!SENTRY_DSN || sentry) return;
  sentry = import('@sentry/react-native').then((module) => {
    module.init({
      dsn: SENTRY_DSN,
      environment: SENTRY_ENVIRONMENT,
      enableAutoSessionTracking: true,
      appHangTimeoutInterval: 5,
      tracesSampleRate: 0.5,
      enableAutoPerformanceTracing: true,
      enableCaptureFailedRequests: true,
      ...withoutQueries,
    });
    return module;
  });
}

function report(send: (sentry: Sentry) => void) {
  // A crash reporter that fails must not take the app with it.
  sentry?.then(send).catch(() => {});
}

/** The app's door to crash reporting. */
export const Logger = {
  addBreadcrumb(message: string, data: Record<string, unknown>) {
    report(({ addBreadcrumb }) => addBreadcrumb({ message, data }));
  },
  captureMessage(message: string, fingerprint?: string[]) {
    report(({ withScope, captureMessage }) =>
      withScope((scope) => {
        if (fingerprint) scope.setFingerprint(fingerprint);
        captureMessage(message);
      }),
    );
  },
  captureException(error: unknown) {
    report(({ captureException }) =>
      captureException(error instanceof Error ? withoutRequest(error) : error),
    );
  },
};

/** A failed request carries keys, tokens and bodies: only its description leaves the device. */
function withoutRequest(error: Error) {
  const description = describeError(error);
  if (!('path' in description)) return error;
  const report = new Error(`${error.message} (${description.method} ${description.path})`);
  report.name = error.name;
  return report;
}
