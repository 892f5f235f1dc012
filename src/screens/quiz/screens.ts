import type { ScreenTable } from '@/navigation/screenTable';

export const quizScreens = {} satisfies ScreenTable;
