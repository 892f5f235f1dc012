import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import type { PropsWithChildren, ReactNode } from 'react';
import { useContext, useEffect, useId, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { create } from 'zustand';

import { ErrorBoundary, FaultNotice } from '@/components/ErrorBoundary';
import { strings } from '@/text/strings';

/** What hangs in the hosts, oldest first. */
const usePortals = create<Record<string, { hostName: string; content: ReactNode }>>(() => ({}));

/**
 * Draws its children in the host of that name, above everything that stands below the host. They still belong to the
 * screen that they were written in: its route and its navigation come along.
 */
export function Portal({ hostName, children }: PropsWithChildren<{ hostName: string }>) {
  const id = useId();
  const route = useContext(NavigationRouteContext);
  const navigation = useContext(NavigationContext);
  useEffect(() => {
    const content = (
      <NavigationRouteContext value={route}>
        <NavigationContext value={navigation}>{children}</NavigationContext>
      </NavigationRouteContext>
    );
    usePortals.setState({ [id]: { hostName, content } });
  }, [id, hostName, route, navigation, children]);
  useEffect(() => () => usePortals.setState(({ [id]: gone, ...others }) => others, true), [id]);
  return null;
}

export function PortalHost({ name }: { name: string }) {
  const shown = Object.entries(usePortals()).filter(([, { hostName }]) => hostName === name);
  if (!shown.length) return null;
  return (
    <View style={styles.host}>
      {shown.map(([id, { content }]) => (
        <View key={id} style={styles.host}>
          <ErrorBoundary fallback={() => <FailedPortal />}>{content}</ErrorBoundary>
        </View>
      ))}
    </View>
  );
}

/** Whatever would have closed the portal went with its content. */
function FailedPortal() {
  const [isClosed, setClosed] = useState(false);
  if (isClosed) return null;
  return (
    <View style={styles.failure}>
      <FaultNotice buttonTitle={strings.CLOSE} onPress={() => setClosed(true)} />
    </View>
  );
}

const styles = StyleSheet.create({
  host: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  failure: { marginTop: 'auto' },
});
