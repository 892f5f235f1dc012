/*
 * Requests a web session on mount and shows a loader, an error screen or the children, depending
 * on the outcome. The request's status is shared through the store, while `state` belongs to this
 * instance alone.
 */
import type { PropsWithChildren } from 'react';
import { useCallback, useEffect, useState } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';

import { ErrorScreen } from '@/components/ErrorScreen';
import { Loader } from '@/components/Loader';
import { containerStyles } from '@/components/tokens';
import { getSessionIdForWebview } from '@/data/requests/session';
import { useAppDispatch } from '@/data/store/hooks';
import type { RootState } from '@/data/store/state';
import { useOutcome } from '@/data/store/useOutcome';

/**
 * A successful request isn't enough by itself: without a `connect.sid` in the store, the ready
 * state shows nothing.
 */
const hasWebSession = ({ session }: RootState) => Boolean(session.sessionIdForWebview?.['connect.sid']);

/**
 * Signs the customer in to the website before its page is shown. Other web views may open above this one and ask
 * again: what is shown stays as it is.
 */
export function WebSession({ children }: PropsWithChildren) {
  const dispatch = useAppDispatch();
  const isSignedIn = useSelector(hasWebSession);
  const [state, setState] = useState<'waiting' | 'failed' | 'ready'>('waiting');
  useOutcome(getSessionIdForWebview, {
    onSuccess: () => setState('ready'),
    // The failure may be that of another view's request, so a view that is ready keeps its
    // children.
    onError: () => setState((current) => (current === 'ready' ? current : 'failed')),
  });

  const signIn = useCallback(() => {
    setState('waiting');
    dispatch(getSessionIdForWebview());
  }, [dispatch]);

  // Needs no `setState`, as waiting is the initial state. The reset on unmount keeps an old
  // outcome from lingering in the store.
  useEffect(() => {
    dispatch(getSessionIdForWebview());
    return () => void dispatch(getSessionIdForWebview.reset());
  }, [dispatch]);

  if (state === 'ready') return isSignedIn && children;
  if (state === 'failed') return <ErrorScreen onRetry={signIn} />;
  return (
    <View style={containerStyles.loaderContainer}>
      <Loader />
    </View>
  );
}
