import type { ScreenTable } from '@/navigation/screenTable';

export const appointmentScreens = {} satisfies ScreenTable;
