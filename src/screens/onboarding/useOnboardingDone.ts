import { create } from 'zustand';

import { deviceStorage } from '@/platform/deviceStorage';

const FLAG = 'isOnboardingDone';
/** The same fact, as earlier releases wrote it. */
const OLD_FLAG = 'alreadyLaunched';
const DONE = 'true';

const useFlag = create<{ isDone?: boolean; isRead: boolean }>(() => ({ isRead: false }));

async function readFlag() {
  const [flag, oldFlag] = await Promise.all([deviceStorage.getItem(FLAG), deviceStorage.getItem(OLD_FLAG)]);
  if (oldFlag === DONE) await deviceStorage.setItem(FLAG, DONE);
  useFlag.setState({ isDone: flag === DONE || oldFlag === DONE });
}

/** The start does this before it draws anything. A flag that can't be read brings the slides. */
export async function readOnboardingFlag() {
  await readFlag().catch(() => {});
  useFlag.setState({ isRead: true });
  return useFlag.getState().isDone;
}

/** A flag that can't be written brings the slides back at the next start, nothing worse. */
async function setOnboardingDone() {
  await deviceStorage.setItem(FLAG, DONE).catch(() => {});
  useFlag.setState({ isDone: true });
}

/** Whether this installation has seen the slides. */
export function useOnboardingDone() {
  const { isDone, isRead } = useFlag();
  return { isOnboardingDone: isDone, isOnboardingLoading: !isRead, setOnboardingDone };
}
