import type { PropsWithChildren, ReactNode } from 'react';
import { useEffect, useId } from 'react';
import { StyleSheet, View } from 'react-native';
import { create } from 'zustand';

/** What hangs in the hosts, oldest first. */
const usePortals = create<Record<string, { hostName: string; children: ReactNode }>>(() => ({}));

/** Draws its children in the host of that name, above everything that stands below the host. */
export function Portal({ hostName, children }: PropsWithChildren<{ hostName: string }>) {
  const id = useId();
  useEffect(() => usePortals.setState({ [id]: { hostName, children } }), [id, hostName, children]);
  useEffect(() => () => usePortals.setState(({ [id]: gone, ...others }) => others, true), [id]);
  return null;
}

export function PortalHost({ name }: { name: string }) {
  const shown = Object.entries(usePortals()).filter(([, { hostName }]) => hostName === name);
  if (!shown.length) return null;
  return (
    <View style={styles.host}>
      {shown.map(([id, { children }]) => (
        <View key={id} style={styles.host}>
          {children}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ host: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' } });
