import type { PropsWithChildren, ReactNode } from 'react';
import { Component } from 'react';

import { Logger } from '@/platform/crashReporting';

import { FaultNotice } from './FaultNotice';

type ErrorBoundaryProps = PropsWithChildren<{
  /** What stands in for the children, in place of the plain notice. */
  fallback?: (failure: { error: Error; retry: () => void }) => ReactNode;
  onError?: () => void;
  /** What the children show. They are tried again once any of it is another. */
  content?: readonly unknown[];
}>;

interface Failure {
  error?: Error;
}

/** Reports what its children throw, and keeps that from taking anything else with it. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, Failure> {
  override state: Failure = {};

  static getDerivedStateFromError(thrown: unknown): Failure {
    return { error: thrown instanceof Error ? thrown : new Error(String(thrown)) };
  }

  override componentDidCatch(error: Error) {
    Logger.captureException(error);
    this.props.onError?.();
  }

  override componentDidUpdate({ content }: ErrorBoundaryProps, { error }: Failure) {
    if (error && content?.some((part, index) => part !== this.props.content?.[index])) this.retry();
  }

  retry = () => this.setState({ error: undefined });

  override render() {
    const { children, fallback } = this.props;
    const { error } = this.state;
    if (!error) return children;
    return fallback ? fallback({ error, retry: this.retry }) : <FaultNotice onPress={this.retry} />;
  }
}
