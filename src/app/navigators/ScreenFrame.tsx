import { useRoute } from '@react-navigation/native';
import type { PropsWithChildren } from 'react';
import { Component, Suspense } from 'react';
import { StyleSheet, View } from 'react-native';

import { ErrorScreen } from '@/components/ErrorScreen';
import { Loader } from '@/components/Loader';
import { testIds } from '@/components/testIds';
import { errorCodes } from '@/data/store/parseError';
import { Logger } from '@/platform/crashReporting';

import { forgetFailedLoad } from './screenOf';

interface Failure {
  error?: Error;
}

/** What lies around every screen. It is marked with the name of its route. */
export function ScreenFrame({ children }: PropsWithChildren) {
  return (
    <View testID={testIds.route(useRoute().name)} style={styles.fill}>
      <ScreenBoundary>{children}</ScreenBoundary>
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });

/** Waits for a screen to load, and keeps the failure of one screen from taking the whole app with it. */
class ScreenBoundary extends Component<PropsWithChildren, Failure> {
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
