import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { Colors } from '@/components/tokens';
import { useDashboardSections } from '@/data/queries/dashboard';

import { useHeaderContent } from './header/useHeaderContent';

/** Answers that come within this time spare the customer a loader, and her phone drawing the app twice. */
const PATIENCE_MS = 300;

/** Stands in for an app that opens on the home tab, and asks for what that shows. */
export function DashboardAhead({ onDone }: { onDone: () => void }) {
  const { data: sections } = useDashboardSections();
  const { isSettled } = useHeaderContent({ hasSections: Boolean(sections) });

  useEffect(() => {
    if (isSettled) return onDone();
    const timer = setTimeout(onDone, PATIENCE_MS);
    return () => clearTimeout(timer);
  }, [isSettled, onDone]);
  return <View style={styles.ground} />;
}

const styles = StyleSheet.create({ ground: { flex: 1, backgroundColor: Colors.uiColor11 } });
