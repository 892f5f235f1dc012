import { Text } from '@/components/Text';
import type { ReservationTimer } from '@/data/records/appointment';
import { strings } from '@/text/strings';

import { TimerView } from './TimerView';
import { useTimer } from './useTimer';

const texts = strings.ONGOING_APPOINTMENT_DETAILS_SCREEN;

/** How long the color still has to work. It holds the count, so that a tick redraws nothing else. */
export function Countdown({ timer }: { timer?: Partial<ReservationTimer> }) {
  const seconds = (timer?.timeLeft ?? 0) * 60 + (timer?.secondsLeft ?? 0);
  const timeLeftInMs = useTimer(seconds * 1000, timer?.isPaused === true);
  if (timeLeftInMs <= 0) return <Text>{texts.almostDone}</Text>;
  return (
    <>
      <Text>{texts.estimatedTime}</Text>
      <TimerView timeLeftInMs={timeLeftInMs} />
    </>
  );
}
