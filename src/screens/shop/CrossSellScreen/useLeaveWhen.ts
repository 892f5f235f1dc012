import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/** Moves on as soon as there is nothing to stay for, though not while another screen covers this one. */
export function useLeaveWhen(isOver: boolean, leave: () => void) {
  const isFocused = useIsFocused();
  const moveOn = useEffectEvent(leave);
  useEffect(() => {
    if (isOver && isFocused) moveOn();
  }, [isOver, isFocused]);
}
