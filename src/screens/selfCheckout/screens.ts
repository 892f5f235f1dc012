import type { ScreenTable } from '@/navigation/screenTable';

export const selfCheckoutScreens = {} satisfies ScreenTable;
