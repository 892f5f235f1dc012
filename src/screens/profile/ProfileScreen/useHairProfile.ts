/*
 * Requests the hair profile for a signed-in customer and returns the copy kept in the store, with
 * the loading state and the pull-to-refresh controls. The quiz answers come from the user data in
 * the same store, and a change in them between two visits makes the request run again.
 */
import { useRef } from 'react';
import { useSelector } from 'react-redux';

import { usePulledRequest } from '@/components/PullToRefreshScrollView';
import { useToastError } from '@/components/Toast';
import type { HairProfileInfo } from '@/data/api/operations/customer';
import { getHairProfileInfo } from '@/data/requests/session';
import { hairProfileSelector, userDataSelector } from '@/data/selectors/session';
import { useReturn } from '@/navigation/useReturn';

const HAIR_PROFILE = getHairProfileInfo();

/** Asked for whoever signs in, and again when she comes back with other answers from the quiz. */
export function useHairProfile(isSignedIn: boolean) {
  // Signed out, the hook gets undefined in place of a request.
  const { request, refresh } = usePulledRequest(isSignedIn ? HAIR_PROFILE : undefined);
  useToastError(request.error);
  const hairProfile: HairProfileInfo = useSelector(hairProfileSelector);

  const { quizAnswers, isQuizComplete } = useSelector(userDataSelector);
  // Turned into text so that the comparison goes by content: a new object with equal answers
  // counts as unchanged.
  const quiz = JSON.stringify([quizAnswers?.answers, isQuizComplete]);
  const shownQuiz = useRef(quiz);
  useReturn(() => {
    if (shownQuiz.current !== quiz) request.retry();
    // Remembered after the comparison, so a second return with the same answers asks for nothing.
    shownQuiz.current = quiz;
  });

  // A pull shows its own spinner, so isLoading stays false while refreshing.
  return {
    hairProfile,
    hasAnswers: Boolean(isQuizComplete),
    isLoading: request.status === 'LOADING' && !refresh.refreshing,
    refresh,
  };
}
