import type { ScreenTable } from '@/navigation/screenTable';

export const checkoutScreens = {} satisfies ScreenTable;
