import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { useSetTip } from '@/data/queries/ticket';
import type { SplitTips } from '@/data/records/payment';
import { useAnalytics } from '@/integrations/analytics';

import type { Shares } from '../../tipRules';
import { sharesOf, stepped, tipOf } from '../../tipRules';
import type { TicketIds } from '../useSelfCheckoutTicket';

const SPLIT_DELAY_MS = 1500;

/** A whole tip is sent at once. Steps of its split are collected, and sent when they stop or the screen goes. */
export function useTips(ids: TicketIds, splitTips: SplitTips | undefined) {
  const { trackEvent } = useAnalytics();
  const { run, isRunning } = useSetTip();
  const saved = sharesOf(splitTips);
  const [shown, setShown] = useState<Shares>();
  // Also read by the tip screen's callback and on leaving, when a render's state is out of date.
  const waiting = useRef<Shares>(undefined);
  const lastSplit = useRef<Promise<unknown>>(undefined);
  const wait = (shares: Shares | undefined) => setShown((waiting.current = shares));

  /** Tells how it went, or nothing when no split was waiting. */
  async function sendSplit() {
    const shares = waiting.current;
    if (!shares) return undefined;
    wait(undefined);
    if (shares.colorist !== saved.colorist) trackEvent({ eventName: 'COLORIST_TIP_CHANGED' });
    if (shares.assistant !== saved.assistant) trackEvent({ eventName: 'ASSISTANT_TIP_CHANGED' });
    const outcome = run({ ...ids, splitTips: shares });
    lastSplit.current = outcome;
    return outcome;
  }

  const sendLatest = useEffectEvent(() => void sendSplit());
  useEffect(() => {
    if (!shown || isRunning) return;
    const timer = setTimeout(sendLatest, SPLIT_DELAY_MS);
    return () => clearTimeout(timer);
  }, [shown, isRunning]);
  useEffect(() => () => sendLatest(), []);

  return {
    shares: shown ?? saved,
    isRunning,
    sendSplit,
    /** What the waiting split adds to the ticket. */
    waitingTip: () => tipOf(waiting.current ?? saved) - tipOf(saved),
    step: (agent: keyof Shares, change: number) => wait(stepped(waiting.current ?? saved, agent, change)),
    async setTip(tip: number) {
      wait(undefined);
      // One may have left while the tip screen was open, and would make this count as a second press.
      await lastSplit.current;
      run({ ...ids, tip });
    },
  };
}

export type Tips = ReturnType<typeof useTips>;
