import type { ScreenTable } from '@/navigation/screenTable';

export const paymentMethodScreens = {} satisfies ScreenTable;
