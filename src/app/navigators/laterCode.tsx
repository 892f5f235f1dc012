import type { ComponentType } from 'react';
import { Suspense, use } from 'react';

import { ErrorBoundary } from '@/components/ErrorBoundary';
import { errorCodes } from '@/data/store/parseError';

type LaterCode = typeof import('./screens');

let loaded: LaterCode | undefined;
let loading: Promise<LaterCode> | undefined;

/** Fetches all that isn't there from the start. A failure lasts until it is forgotten. */
function load() {
  loading ??= import('./screens').then(
    (code) => {
      runInSpareTime([code.runMotion, ...Object.values(code.screens)]);
      return (loaded = code);
    },
    () => {
      throw new Error(errorCodes.NETWORK_ERROR);
    },
  );
  return loading;
}

/** A screen's modules would else run in the tap that first opens it. */
function runInSpareTime(tasks: (() => unknown)[]) {
  globalThis.requestIdleCallback?.((spare) => {
    do tasks.shift()?.();
    while (tasks.length && spare.timeRemaining() > 10);
    if (tasks.length) runInSpareTime(tasks);
  });
}

/** To be called when the failure was shown: whatever is drawn next tries again. */
export const forgetFailedLoad = () => (loading = undefined);

/** For callers that deal with a failure themselves. The next call tries again. */
export const loadLaterCode = () =>
  load().catch((error) => {
    forgetFailedLoad();
    throw error;
  });

/** A component of the later code. It suspends until that is there, and throws if it fails to come. */
export const later = <Props extends object>(pick: (code: LaterCode) => ComponentType<Props>) =>
  function Later(props: Props) {
    const Component = pick(loaded ?? use(load()));
    return <Component {...props} />;
  };

/** A dialog of the later code. If it can't be had it closes, and the screen beneath stays as it is. */
export function laterDialog(pick: (code: LaterCode) => ComponentType<{ onClose: () => void }>) {
  const Dialog = later(pick);
  return function LaterDialog({ onClose }: { onClose: () => void }) {
    const giveUp = () => {
      forgetFailedLoad();
      onClose();
    };
    return (
      <ErrorBoundary fallback={() => null} onError={giveUp}>
        <Suspense>
          <Dialog onClose={onClose} />
        </Suspense>
      </ErrorBoundary>
    );
  };
}
