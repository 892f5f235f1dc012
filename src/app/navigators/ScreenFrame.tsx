import type { PropsWithChildren } from 'react';
import { Component, Suspense } from 'react';

import { ErrorScreen } from '@/components/ErrorScreen';
import { Loader } from '@/components/Loader';
import { errorCodes } from '@/data/store/parseError';
import { Logger } from '@/platform/crashReporting';

import { forgetFailedLoad } from './screenOf';

interface Failure {
  error?: Error;
}

/** Waits for a screen to load, and keeps the failure of one screen from taking the whole app with it. */
export class ScreenFrame extends Component<PropsWithChildren, Failure> {
  override state: Failure = {};

  static getDerivedStateFromError(error: Error): Failure {
    return { error };
  }

  override componentDidCatch(error: Error) {
    Logger.captureException(error);
    forgetFailedLoad();
  }

  retry = () => this.setState({ error: undefined });

  override render() {
    const { error } = this.state;
    if (!error) return <Suspense fallback={<Loader fullScreen />}>{this.props.children}</Suspense>;
    // Anything else that an error says of itself means nothing to a customer.
    const isOffline = error.message === errorCodes.NETWORK_ERROR;
    return <ErrorScreen error={isOffline ? error : undefined} onRetry={this.retry} />;
  }
}
