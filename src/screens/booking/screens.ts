import type { ScreenTable } from '@/navigation/screenTable';

export const bookingScreens = {} satisfies ScreenTable;
