import { describeError } from '../log';
import { buildSettings } from '../settings';

import { withoutQueries } from './withoutQueries';

type Sentry = typeof import('@sentry/react-native');

let isStarting = false;
let onStarted: (sentry: Promise<Sentry>) => void;
const started = new Promise<Sentry>((resolve) => (onStarted = resolve));

/** After the first picture, or at a report that comes before it. Without a data source the reporter is never loaded. */
export function startCrashReporting() {
  const { SENTRY_DSN, SENTRY_ENVIRONMENT } = buildSettings;
  if (!SENTRY_DSN || isStarting) return;
  isStarting = true;
  const loading = import('@sentry/react-native').then((module) => {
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
  onStarted(loading);
}

function report(send: (sentry: Sentry) => void) {
  if (!buildSettings.SENTRY_DSN) return;
  startCrashReporting();
  // A crash reporter that fails must not take the app with it.
  started.then(send).catch(() => {});
}

/** The app's door to crash reporting. */
export const Logger = {
  addBreadcrumb(message: string, data: Record<string, unknown>) {
    // Waits for the reporter without calling for it.
    if (buildSettings.SENTRY_DSN)
      started.then(({ addBreadcrumb }) => addBreadcrumb({ message, data })).catch(() => {});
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
