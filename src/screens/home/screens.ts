import type { ScreenTable } from '@/navigation/screenTable';

export const homeScreens = {} satisfies ScreenTable;
