/*
 * Mounts the dialog only while the store says it is open, and closes it by writing false there, so
 * it keeps no state of its own.
 */
import { useCallback } from 'react';
import { useSelector } from 'react-redux';

import { setOpenQuizModal } from '@/data/requests/dashboard';
import { useAppDispatch } from '@/data/store/hooks';
import type { RootState } from '@/data/store/state';

import { laterDialog } from './laterCode';

/**
 * Built once for the module: made during a render, it would be a new type each time and mount the
 * dialog afresh.
 */
const QuizResultsModal = laterDialog(({ parts }) => parts.QuizResultsModal());

/** The result of the color quiz, over whatever screen asks for it. */
export function QuizResults() {
  const dispatch = useAppDispatch();
  const isOpen = useSelector((state: RootState) => state.dashboard.openQuizModal);
  const close = useCallback(() => void dispatch(setOpenQuizModal(false)), [dispatch]);
  return isOpen && <QuizResultsModal onClose={close} />;
}
