import { StyleSheet } from 'react-native';

import { DEFAULT_HORIZONTAL_SEPARATION, spacing } from '@/components/tokens';
import type { AppointmentDetailsRecord } from '@/data/records/appointment';

export interface AppointmentViewProps {
  appointment: AppointmentDetailsRecord;
}

export const viewStyles = StyleSheet.create({
  sections: {
    gap: spacing.lg,
    paddingHorizontal: DEFAULT_HORIZONTAL_SEPARATION,
    paddingBottom: spacing['2xl'],
  },
});
