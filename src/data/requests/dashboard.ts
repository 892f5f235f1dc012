import { plainAction } from '@/data/store/requestAction';

/** Opens or closes the modal with the quiz results. */
export const setOpenQuizModal = plainAction<boolean>('DASHBOARD_OPEN_QUIZ_MODAL');
