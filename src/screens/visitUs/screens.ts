import type { ScreenTable } from '@/navigation/screenTable';

export const visitUsScreens = {} satisfies ScreenTable;
