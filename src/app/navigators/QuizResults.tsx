import type { ComponentType } from 'react';
import { useCallback, useEffect, useState } from 'react';
import { useSelector } from 'react-redux';

import { setOpenQuizModal } from '@/data/requests/dashboard';
import { useAppDispatch } from '@/data/store/hooks';
import type { RootState } from '@/data/store/state';

/** The result of the color quiz, over whatever screen asks for it. Its code comes with the later screens. */
export function QuizResults() {
  const dispatch = useAppDispatch();
  const isOpen = useSelector((state: RootState) => state.dashboard.openQuizModal);
  const [Modal, setModal] = useState<ComponentType<{ onClose: () => void }>>();
  const close = useCallback(() => void dispatch(setOpenQuizModal(false)), [dispatch]);

  useEffect(() => {
    if (isOpen) import('./screens').then(({ loadQuizResultsModal }) => setModal(loadQuizResultsModal), close);
  }, [isOpen, close]);

  return isOpen && Modal && <Modal onClose={close} />;
}
