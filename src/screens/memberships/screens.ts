import type { ScreenTable } from '@/navigation/screenTable';

export const membershipScreens = {} satisfies ScreenTable;
