import { create } from 'zustand';

import type { DropInOptions, DropInResult } from '.';

interface OpenSheet {
  options: DropInOptions;
  finish: (result: DropInResult) => void;
  fail: (error: Error & { code: string }) => void;
}

/** What the app's own sheet has to ask for; the sheet itself is a component at the root. */
export const useOpenSheet = create<{ sheet: OpenSheet | null }>(() => ({ sheet: null }));

export function showSheet(options: DropInOptions) {
  return new Promise<DropInResult>((finish, fail) =>
    useOpenSheet.setState({ sheet: { options, finish, fail } }),
  ).finally(() => useOpenSheet.setState({ sheet: null }));
}
