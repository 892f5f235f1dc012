import type { ScreenTable } from '@/navigation/screenTable';

export const tryOnScreens = {} satisfies ScreenTable;
