import type { ScreenTable } from '@/navigation/screenTable';

export const salonScreens = {} satisfies ScreenTable;
