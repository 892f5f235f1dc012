import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';

import { FAB_DEFAULT_SIZE } from '@/components/FloatingActionButton';
import { animDuration } from '@/components/animations';
import { spacing } from '@/components/tokens';
import { Entrance } from '@/platform/motion';

type DashboardContentWrapperProps = PropsWithChildren<{
  /** The first section overlaps what stands above it. */
  hasTopOffset?: boolean;
  /** Keeps the last section clear of the floating button. */
  hasFab?: boolean;
}>;

/** The sections of a screen, one below the other. They come in together. */
export function DashboardContentWrapper({
  hasTopOffset = false,
  hasFab = false,
  children,
}: DashboardContentWrapperProps) {
  return (
    <Entrance
      fromY={100}
      duration={animDuration.long}
      style={[styles.sections, hasTopOffset && styles.overlapping, hasFab && styles.aboveButton]}
    >
      {children}
    </Entrance>
  );
}

const styles = StyleSheet.create({
  sections: { marginVertical: spacing.lg, gap: spacing['4xl'] },
  overlapping: { marginTop: -spacing['8xl'] },
  aboveButton: { marginBottom: FAB_DEFAULT_SIZE + spacing['3xl'] },
});
