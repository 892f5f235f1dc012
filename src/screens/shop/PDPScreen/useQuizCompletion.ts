import { useEffect, useEffectEvent, useRef } from 'react';
import { useSelector } from 'react-redux';

import type { RootState } from '@/data/store/state';

/** Tells a page that the color quiz was finished above it, and its "Best Match" may be another by now. */
export function useQuizCompletion(onCompleted: () => void) {
  const completions = useSelector((state: RootState) => state.quiz.completions);
  const seen = useRef(completions);
  const report = useEffectEvent(onCompleted);
  useEffect(() => {
    if (completions !== seen.current) report();
    seen.current = completions;
  }, [completions]);
}
