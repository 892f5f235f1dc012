import type { ScreenTable } from '@/navigation/screenTable';

export const addressScreens = {} satisfies ScreenTable;
