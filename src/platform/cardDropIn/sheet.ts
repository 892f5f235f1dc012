import { create } from 'zustand';

import type { DropInOptions, DropInResult } from './types';

export const USER_CANCELLATION = 'USER_CANCELLATION';

interface Sheet {
  /** Counts the sheets, so that each starts empty. */
  number: number;
  options: DropInOptions;
  finish: (result: DropInResult) => void;
  close: () => void;
}

/** The app's own sheet for a new card: what is asked for. A component at the root draws it. */
export const useCardSheet = create<{ sheet: Sheet | null }>(() => ({ sheet: null }));

let sheets = 0;

export function showSheet(options: DropInOptions, signal?: AbortSignal) {
  return new Promise<DropInResult>((finish, reject) => {
    const close = () =>
      reject(Object.assign(new Error('The customer closed it'), { code: USER_CANCELLATION }));
    signal?.addEventListener('abort', close);
    useCardSheet.setState({ sheet: { number: (sheets += 1), options, finish, close } });
  }).finally(() => useCardSheet.setState({ sheet: null }));
}
